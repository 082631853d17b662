import { i18n, inSentence, t } from '@/i18n';

import type { ChallengeFrequency } from '../types';

interface FrequencyWords {
  unit: string;
  units?: string;
  label: string;
  longLabel: string;
  /** The days of one period; a month counts 30. */
  multiplier?: number;
}

const MULTIPLIERS: Record<string, number | undefined> = { daily: 1, weekly: 7, monthly: 30 };

/** Thai and Chinese write their words without blanks. */
const getBlank = () => (/^(th|zh)/.test(i18n.currentLocale()) ? '' : ' ');

const word = (...keys: string[]): string => inSentence(keys.map((key) => t(key)).join(getBlank()));

const periodic = (name: string, unit: string): FrequencyWords => ({
  unit: word(unit),
  units: word(`${unit}s`),
  label: word(name),
  longLabel: word('every', unit),
  multiplier: MULTIPLIERS[name],
});

/** The frequencies in the member's language, as words inside a sentence. */
export const frequencyMap = (): Record<ChallengeFrequency, FrequencyWords> => ({
  daily: periodic('daily', 'day'),
  weekly: periodic('weekly', 'week'),
  monthly: periodic('monthly', 'month'),
  total: { unit: word('inTotal'), label: word('inTotal'), longLabel: word('inTotal') },
});

const wordsOf = (frequency?: string): FrequencyWords | undefined =>
  (frequencyMap() as Record<string, FrequencyWords | undefined>)[String(frequency)];

export const frequencyToUnit = (frequency?: string) => wordsOf(frequency)?.unit;
export const frequencyToUnits = (frequency?: string) => wordsOf(frequency)?.units;
export const frequencyToLabel = (frequency?: string) => wordsOf(frequency)?.label;
export const frequencyToLongLabel = (frequency?: string) => wordsOf(frequency)?.longLabel;
export const frequencyToMultiplier = (frequency?: string) => MULTIPLIERS[String(frequency)];

export const pluralFrequencyToUnit = (count: number, frequency?: string): string | undefined =>
  (count === 1 ? frequencyToUnit(frequency) : frequencyToUnits(frequency)) ||
  frequencyToUnits('daily');

/** The days of one period; a challenge of one period only counts day by day. */
export const getPeriodLength = (frequency?: string): number =>
  frequencyToMultiplier(frequency) ?? 1;

/** A number of periods as days. */
export const getFrequencyDuration = (count: number, frequency?: string): number =>
  count * getPeriodLength(frequency);
/** Days as a number of periods, which need not be whole. */
export const getOriginDuration = (days: number, frequency?: string): number =>
  days / getPeriodLength(frequency);

const DURATION_UNITS: Record<string, number | undefined> = {
  days: 1,
  weeks: 7,
  months: 30,
  years: 365,
};

export const getGoalDuration = (duration: number, unit?: string): number =>
  duration * (DURATION_UNITS[String(unit)] ?? 1);
