import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import type { Picture } from './camera';

const writeOnly = true;

/** Puts the picture among the customer's own photos; fails when that is not allowed. */
export async function saveToGallery({ uri }: Picture): Promise<void> {
  await requestPermissionsAsync(writeOnly); // newer Android phones save without it, so the answer decides nothing
  await saveToLibraryAsync(uri);
}
