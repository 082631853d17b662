/** Parts the thousands with commas. */
export const numberWithCommas = (value: number | string): string =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** The integer at the start of a value's text; 0 for no value. */
export const intOrZero = (value: unknown): number => (value ? parseInt(String(value)) : 0);

/** Joins words, with commas in those that begin with a number. */
export const numberWithCommasInText = (words: string[]): string =>
  words.map((word) => (Number.isNaN(parseInt(word)) ? word : numberWithCommas(word))).join(' ');

const MOST_SHOWN = 9;

/** What the badge of the notifications shows. */
export const getBadgeNumber = (count: number): number | string =>
  count > MOST_SHOWN ? `${MOST_SHOWN}+` : count;

export const getBadgeWidth = (count: number): number => (count > MOST_SHOWN ? 26 : 18);
