import { Directory, File, Paths } from 'expo-file-system';

type Preference = string | readonly string[];

const folder = new Directory(Paths.document, 'preferences');
const fileName = (key: string) => key.replace(/[^a-zA-Z0-9-]/gu, sign => `_${sign.codePointAt(0)}_`);

/** Texts and lists of texts that are no secrets, each in a file of its own, since some are large. */
export const preferences = {
  async read<T extends Preference = string>(key: string): Promise<T | undefined> {
    const file = new File(folder, fileName(key));
    return file.exists ? JSON.parse(await file.text()) : undefined;
  },

  /** An absent value deletes the key. */
  async write(key: string, value: Preference | undefined): Promise<void> {
    const file = new File(folder, fileName(key));
    if (value === undefined) {
      if (file.exists) file.delete();
      return;
    }
    folder.create({ intermediates: true, idempotent: true });
    const draft = new File(folder, `${fileName(key)}.draft`); // an interrupted write leaves the earlier value
    draft.write(JSON.stringify(value));
    await draft.move(file, { overwrite: true });
  },
};
