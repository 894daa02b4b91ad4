/** A phone number without its dashes, brackets and blanks. */
export const phoneDigits = (text: string) => text.replace(/\D/g, '');
