import { i18n, t } from './translator';

/**
 * A label as a word inside a sentence: in lower case, but for German nouns, which keep their capital.
 * The German labels that are no nouns ("Täglich") end in "lich".
 */
export function inSentence(label: string): string {
  const isNoun = i18n.currentLocale().startsWith('de') && !label.endsWith('lich');
  return isNoun ? label : label.toLowerCase();
}

const PERIODS = ['week', 'month', 'quarter'];

/** A period that the platform names, such as "Week", as it stands in a sentence. */
export function inPeriod(frequency: string): string {
  const name = frequency.toLowerCase();
  return PERIODS.includes(name) ? inSentence(t(name)) : name;
}
