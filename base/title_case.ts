const wordStart = /(?<![\p{L}\d'’])(?:[a-z]['’])?\p{L}/gu;

/** Gives each word a capital. A text all in capitals is made small first; in any other, inner capitals are meant. */
export const capitalized = (text: string) =>
  (text === text.toUpperCase() ? text.toLowerCase() : text).replace(wordStart, start => start.toUpperCase());

/** Also takes codes apart: "CoOwner" gives "Co Owner". */
export const toTitleCase = <T extends string | undefined>(text: T): T | string =>
  text && capitalized(/\s/.test(text) ? text : text.replace(/_+|(?<=[a-z])(?=[A-Z])/g, ' '));
