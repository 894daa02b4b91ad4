/*
 * Keeps preferences in the browser's database, under a prefix that sets them apart from other
 * entries.
 */
import { database } from './database.web';

type Preference = string | readonly string[];

export const preferences = {
  read: <T extends Preference = string>(key: string) => database.read<T>(`preference.${key}`),
  write: (key: string, value: Preference | undefined) => database.write(`preference.${key}`, value),
};
