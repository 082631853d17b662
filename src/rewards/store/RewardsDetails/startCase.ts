// An apostrophe joins: "d’ici" is one word.
const WORDS = /\p{L}?[’'][\p{Ll}\p{M}]+|\p{Lu}?[\p{Ll}\p{Lo}\p{M}]+|\p{Lu}+|\p{N}+/gu;

/** The words of a text, each with a capital, without what stands between them. */
export const startCase = (text: string): string =>
  (text.match(WORDS) ?? []).map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
