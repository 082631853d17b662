import type { Texts } from './merge';
import { texts as english } from './texts/en_CA';

// A bundle of its own for each language: the browser reads every byte that it loads.
const languages = require.context('./texts', true, /index\.ts$/, 'lazy');

const fetched = new Map([['en_CA', english]]);

export const textsOf = (language: string): Texts | undefined => fetched.get(language);

/** Without a connection the app stays in English until the language is asked for again. */
export async function fetchTexts(language: string): Promise<void> {
  try {
    const { texts } = await languages<Promise<{ texts: Texts }>>(`./${language}/index.ts`);
    fetched.set(language, texts);
  } catch {
    // Told by the English texts.
  }
}
