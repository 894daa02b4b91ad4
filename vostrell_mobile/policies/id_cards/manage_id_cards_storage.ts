import { preferences } from '../../../platform/storage/preferences';
import { IdCard } from '../../services/policies/id_card';

const listKey = 'savedIDCardsTitleList';
const savedKeys = async () => (await preferences.read<readonly string[]>(listKey)) ?? [];

interface Saved {
  key: string;
  card: IdCard;
}

/** An entry that is missing or damaged is passed over; the other cards are still good. */
async function readEntry(key: string): Promise<Saved[]> {
  try {
    return [{ key, card: IdCard.fromJson(JSON.parse((await preferences.read(key))!)) }];
  } catch {
    return [];
  }
}
const readEntries = async (): Promise<Saved[]> => (await Promise.all((await savedKeys()).map(readEntry))).flat();

const isSame = (saved: IdCard, card: IdCard) => saved.isLike(card) && saved.encodedImage === card.encodedImage;
/** One that the service sends without its picture may still be the saved one. */
const mayBeSame = (saved: IdCard, card: IdCard) => isSame(saved, card) || (!card.encodedImage && saved.isLike(card));

/** Cards of two policies, and those of like vehicles, have the same title and dates. */
function freeKey({ storageKey, policyNumber }: IdCard, saved: readonly Saved[]): string {
  const numbered = saved.map((_, index) => `${storageKey}${policyNumber} ${index + 2}`);
  return [storageKey, `${storageKey}${policyNumber}`, ...numbered].find(key =>
    saved.every(other => other.key !== key),
  )!;
}

/** The ID cards that this device keeps, also for when nobody is signed in and there is no network. */
export const ManageIDCardsStorage = {
  /** In the order in which they were saved. */
  async getSavedIDCardsList(): Promise<IdCard[]> {
    return (await readEntries()).map(({ card }) => card.copyWith({ savedOffline: true }));
  },

  /** The card is written before it is listed, so that every listed card is there. */
  async saveIDCard(card: IdCard): Promise<void> {
    const saved = await readEntries();
    const key = saved.find(other => isSame(other.card, card))?.key ?? freeKey(card, saved);
    await preferences.write(key, JSON.stringify(card.toJson()));
    await preferences.write(listKey, [...new Set([...(await savedKeys()), key])]);
  },

  async removeIDCard(card: IdCard): Promise<void> {
    const found = (await readEntries()).find(saved => isSame(saved.card, card));
    if (!found) return;
    await preferences.write(
      listKey,
      (await savedKeys()).filter(key => key !== found.key),
    );
    await preferences.write(found.key, undefined);
  },

  /** Puts these cards in place of saved ones that were issued anew. */
  async renew(cards: readonly IdCard[]): Promise<void> {
    const saved = await readEntries();
    const unsaved = cards.filter(card => !saved.some(other => mayBeSame(other.card, card)));
    const outdated = saved.filter(({ card }) => !cards.some(other => mayBeSame(card, other)));
    for (const card of unsaved) {
      const older = outdated.filter(other => other.card.isLike(card));
      const newer = unsaved.filter(other => other.isLike(card));
      // With fewer saved than issued, nobody knows whose the saved ones were.
      if (older.length < newer.length) continue;
      await preferences.write(older[newer.indexOf(card)].key, JSON.stringify(card.toJson()));
    }
  },

  /**
   * These cards, each with whether the device keeps it. A picture that didn't come is that of the saved one, unless it
   * may be a like vehicle's.
   */
  async withSaved(cards: readonly IdCard[]): Promise<readonly IdCard[]> {
    const saved = await ManageIDCardsStorage.getSavedIDCardsList().catch(() => []);
    return cards.map(card => {
      const hasTwin = cards.filter(other => other.isLike(card)).length > 1;
      const isSaved = hasTwin ? isSame : mayBeSame;
      return saved.find(other => isSaved(other, card)) ?? card.copyWith({ savedOffline: false });
    });
  },
};
