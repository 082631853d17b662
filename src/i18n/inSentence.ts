import { i18n } from './translator';

/**
 * A label as a word inside a sentence: in lower case, but for German nouns, which keep their capital.
 * The German labels that are no nouns ("Täglich") end in "lich".
 */
export function inSentence(label: string): string {
  const isNoun = i18n.currentLocale().startsWith('de') && !label.endsWith('lich');
  return isNoun ? label : label.toLowerCase();
}
