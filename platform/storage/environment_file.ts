/*
 * Makes the bundled YAML file available on the phone and returns its text unparsed.
 */
import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import file from '../../assets/env.prod.yaml';

export async function readEnvironmentFile(): Promise<string> {
  const [asset] = await Asset.loadAsync(file);
  return new File(asset.localUri!).text();
}
