import { constants, services } from '@/challenges/model';

const { FREQUENCY } = constants;

/** "weeks" beside a number. What is met in total has no period of its own and runs for days. */
export const getDurationUnit = (count: number, frequency?: string): string =>
  services.helper.pluralFrequencyToUnit(
    count,
    frequency === FREQUENCY.total ? FREQUENCY.daily : frequency,
  ) ?? '';
