import { Directory, File, Paths } from 'expo-file-system';

type Preference = string | readonly string[];

const folder = new Directory(Paths.document, 'preferences');
const fileName = (key: string) => key.replace(/[^a-zA-Z0-9-]/gu, sign => `_${sign.codePointAt(0)}_`);
const filesOf = (key: string) => ({
  file: new File(folder, fileName(key)),
  /** Written first, so that an interrupted write leaves the earlier value. */
  draft: new File(folder, `${fileName(key)}.draft`),
});

/** Texts and lists of texts that are no secrets, each in a file of its own, since some are large. */
export const preferences = {
  async read<T extends Preference = string>(key: string): Promise<T | undefined> {
    const { file, draft } = filesOf(key);
    if (file.exists) return JSON.parse(await file.text());
    // An iPhone moves a file over another in two steps, and may have stopped between them.
    return draft.exists ? wholeValue(await draft.text()) : undefined;
  },

  /** An absent value deletes the key. */
  async write(key: string, value: Preference | undefined): Promise<void> {
    const { file, draft } = filesOf(key);
    if (value === undefined) return [draft, file].forEach(written => written.exists && written.delete());
    folder.create({ intermediates: true, idempotent: true });
    draft.write(JSON.stringify(value));
    await draft.move(file, { overwrite: true });
  },
};

/** Nothing of a first write that broke off. */
function wholeValue(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
