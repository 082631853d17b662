import type { Texts } from './merge';

const languages = require.context('./texts', true, /index\.ts$/);

/** The texts of a language. Its module is evaluated when they are first read. */
export const textsOf = (language: string): Texts | undefined =>
  languages<{ texts: Texts }>(`./${language}/index.ts`).texts;

/** Brings texts that aren't at hand; a phone has them all. */
export const fetchTexts = (_language: string): Promise<void> => Promise.resolve();
