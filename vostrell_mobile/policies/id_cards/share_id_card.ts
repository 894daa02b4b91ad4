import { fileName } from '../../../platform/documents/file_name';
import { shareFile } from '../../../platform/documents/share_file';
import type { IdCard } from '../../services/policies/id_card';

/** Hands the picture of the card to another app. */
export async function shareIdCard({ title = '', policyType, encodedImage = '' }: IdCard): Promise<void> {
  await shareFile({
    name: `${fileName(title)}_${policyType}_${Date.now()}.png`,
    mimeType: 'image/png',
    bytes: Uint8Array.from(atob(encodedImage), sign => sign.charCodeAt(0)),
    title: 'VL Digital ID',
    text: `Vostrell ${policyType} ID - ${title}`,
  });
}
