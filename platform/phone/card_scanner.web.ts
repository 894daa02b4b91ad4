/** A browser has no card scanner; this one always sees the same test card. */
export const scanCard = async (
  _options: Readonly<Record<string, boolean>>,
): Promise<{ cardNumber?: string } | undefined> => ({
  cardNumber: '4111111111111111',
});
