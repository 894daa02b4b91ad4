/** The phone's files by path; a name may have 255 bytes. */
const mockFiles = new Map<string, string>();
// A file system in memory. It throws on bad names, on deleting what is not there and on moving
// over a file without permission, so a careless call fails the test.
jest.mock('expo-file-system', () => {
  class File {
    constructor(
      folder: string,
      name: string,
      readonly path = `${folder}/${name}`,
    ) {
      if (!/^[\w.-]{1,255}$/.test(name)) throw new Error(`No file can have the name ${name}`);
    }
    get exists() {
      return mockFiles.has(this.path);
    }
    text = async () => mockFiles.get(this.path);
    write = (text: string) => void mockFiles.set(this.path, text);
    delete() {
      if (!mockFiles.delete(this.path)) throw new Error('There is no such file');
    }
    async move(to: File, { overwrite = false } = {}) {
      if (to.exists && !overwrite) throw new Error('There is such a file');
      to.write(mockFiles.get(this.path)!);
      this.delete();
    }
  }
  // Called with new, a function that returns an object yields that object: here a String object
  // with a create method, which File's template turns back into the path.
  const Directory = function (...path: string[]) {
    return Object.assign(path.join('/'), { create() {} });
  };
  return { File, Directory, Paths: { document: 'documents' } };
});
const { preferences } = jest.requireActual<typeof import('./preferences')>('./preferences');

test('values stand apart, whatever is in their keys, until they are replaced or deleted', async () => {
  // The second and third would share a file if a space merely became an underscore. They are
  // stored as 2021_95_Subaru and 2021_32_Subaru, by the code of the replaced sign.
  const keys = ['2021 Subaru "Outback"/05/15/2026', '2021_Subaru', '2021 Subaru', '../tokens'];
  for (const key of keys) await preferences.write(key, [key, 'é😀']);
  for (const key of keys) expect(await preferences.read(key)).toEqual([key, 'é😀']);
  await preferences.write(keys[0], 'another');
  expect(await preferences.read(keys[0])).toBe('another');
  for (const key of [...keys, 'never written']) await preferences.write(key, undefined);
  expect(await preferences.read(keys[0])).toBeUndefined();
  expect(mockFiles.size).toBe(0);
});

test('a write that was stopped leaves the new value or the one before, never half of one', async () => {
  // Three interrupted writes: "moved" has a whole draft and no file, "first" half a draft and no
  // file, "second" half a draft beside its earlier file.
  mockFiles.set('documents/preferences/moved.draft', '["new"]');
  mockFiles.set('documents/preferences/first.draft', '["ne');
  mockFiles.set('documents/preferences/second.draft', '["ne').set('documents/preferences/second', '["old"]');
  expect(await Promise.all(['moved', 'first', 'second'].map(preferences.read))).toEqual([['new'], undefined, ['old']]);
  // The deletion has to take the draft as well, or the next read would bring the value back.
  await preferences.write('moved', undefined);
  expect(await preferences.read('moved')).toBeUndefined();
});
