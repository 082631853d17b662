import { ACHIEVEMENTS_STATUSES } from '../../constants';
import type { Achievement } from '../../types';
import { getEarnedDay, knownDay } from '../badge';

type Value = string | number | null | undefined;

/** Ascending, by character codes; what is missing comes last. */
function compare(one: Value, other: Value): number {
  if (one === other) return 0;
  if (one === undefined || one === null) return 1;
  if (other === undefined || other === null) return -1;
  return one < other ? -1 : 1;
}
const descending = (one: Value, other: Value) => compare(other, one);

/** As won, whatever the running period says; the newest first. */
export function getEarnedList(earned: readonly Achievement[]): Achievement[] {
  const dayOf = ({ datesAwarded }: Achievement) => datesAwarded?.[0]?.end_date ?? '';
  return earned
    .map((one) => ({ ...one, badgeStatus: ACHIEVEMENTS_STATUSES.earned }))
    .reverse()
    .sort((one, other) => descending(dayOf(one), dayOf(other)));
}

interface Lists {
  inProgress: readonly Achievement[];
  available: readonly Achievement[];
  upcoming: readonly Achievement[];
  /** In its order. */
  earned: readonly Achievement[];
}

/** Everything of this year. A badge that was won before and runs again stands in it twice. */
export function getAllList(lists: Lists, year: string): Achievement[] {
  const inProgress = [...lists.inProgress].sort(
    (one, other) =>
      descending(one.percentageCompletion, other.percentageCompletion) ||
      descending(one.achievementEndDate, other.achievementEndDate) ||
      compare(one.name, other.name),
  );
  const available = [...lists.available].sort((one, other) => compare(one.name, other.name));
  // Days compare as texts; without one it counts as today.
  const yearOf = (day?: string) => day?.slice(0, 4) ?? year;
  return [
    ...inProgress,
    ...available,
    ...lists.upcoming.filter((one) => yearOf(knownDay(one.achievementStartDate)) <= year),
    ...lists.earned.filter((one) => yearOf(getEarnedDay(one)) >= year),
  ];
}
