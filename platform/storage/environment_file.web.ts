/*
 * Fetches the bundled YAML file and returns its text unparsed, or rejects on an error status.
 */
import { Asset } from 'expo-asset';
import file from '../../assets/env.prod.yaml';

export async function readEnvironmentFile(): Promise<string> {
  const response = await fetch(Asset.fromModule(file).uri);
  if (!response.ok) throw new Error(`The environment file answered ${response.status}`);
  return response.text();
}
