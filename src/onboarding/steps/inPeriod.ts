import { inSentence, t } from '@/i18n';

const PERIODS = ['week', 'month', 'quarter'];

/** A period that the platform names, such as "Week", as it stands in a sentence. */
export function inPeriod(frequency: string): string {
  const name = frequency.toLowerCase();
  return PERIODS.includes(name) ? inSentence(t(name)) : name;
}
