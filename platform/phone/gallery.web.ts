import type { Picture } from './camera';

/** A browser saves the file, with the ending that its type has. */
export async function saveToGallery({ uri }: Picture): Promise<void> {
  Object.assign(document.createElement('a'), { href: uri, download: 'photo' }).click();
}
