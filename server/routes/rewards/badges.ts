import type { Caller } from '../../caller';
import { say, type Words } from '../../data/activities';
import { LEVELS, UPCOMING, type BadgePlan } from '../../data/badges';
import { dayOf, dayText, mondayOf, type Day } from '../../days';
import { pictureOf } from '../../shared/pictures';
import { countGrants, logsBetween, pointsBetween } from '../../shared/points';
import type { Viewer } from '../challenges/viewer';

export const currencyOf = ({ language }: Caller): string =>
  say({ en: 'credits', fr: 'crédits' }, language);

/** How far back awards go. */
const WEEKS = 104;
const MONTHS = 24;

interface Period {
  start: Day;
  end: Day;
}

export interface Award extends Period {
  /** The day on which the goal was reached. */
  day: Day;
}

const startOfMonth = (today: Day, monthsAgo: number): Day => {
  const [year, month] = dayText(today).split('-').map(Number) as [number, number];
  return Date.UTC(year, month - 1 - monthsAgo, 1) / 86400000;
};

/** The periods in which a badge can be won, the running one first. */
function periodsOf({ frequency }: BadgePlan, today: Day): Period[] {
  if (frequency === 'week') {
    const monday = mondayOf(today);
    return Array.from({ length: WEEKS }, (_, ago) => {
      return { start: monday - ago * 7, end: monday - ago * 7 + 6 };
    });
  }
  if (frequency === 'month') {
    return Array.from({ length: MONTHS }, (_, ago) => {
      return { start: startOfMonth(today, ago), end: startOfMonth(today, ago - 1) - 1 };
    });
  }
  return [{ start: mondayOf(today) - WEEKS * 7, end: today }];
}

function measure(viewer: Viewer, { counts, task = '' }: BadgePlan, from: Day, to: Day): number {
  if (counts === 'task') return countGrants(viewer, task, from, to);
  if (counts === 'points') return pointsBetween(viewer, from, to);
  const logs = logsBetween(viewer, from, to);
  return new Set(logs.map(({ day, unit }) => (counts === 'days' ? day : unit.activity))).size;
}

/** How far the member is with a badge in the running period, and when they have won it, newest first. */
export function standingOf(viewer: Viewer, badge: BadgePlan) {
  const { today } = viewer;
  const periods = periodsOf(badge, today).map((period) => {
    const value = measure(viewer, badge, period.start, Math.min(period.end, today));
    return { ...period, share: Math.min(1, value / badge.goal) };
  });
  const awards = periods
    .filter(({ share }) => share === 1)
    .map(({ start, end }): Award => {
      let day = start;
      while (measure(viewer, badge, start, day) < badge.goal) day += 1;
      return { start, end, day };
    });
  return { now: periods[0]!, awards };
}

/** Whether the member has won a badge in the running period. */
export function isWonNow(viewer: Viewer, badge: BadgePlan): boolean {
  const { start } = periodsOf(badge, viewer.today)[0]!;
  return measure(viewer, badge, start, viewer.today) >= badge.goal;
}

/** The pictures of badges that are still to win are grey, unless the phone asks for colours. */
const iconOf = ({ world }: Viewer, { symbol }: BadgePlan, isColourful: boolean) =>
  pictureOf(world, `badge-${symbol}${isColourful ? '' : '-locked'}`);

/** The app puts them into a sentence as they come; "none" is a name of the app's as well. */
const PERIODS: Record<BadgePlan['frequency'], Words> = {
  week: { en: 'week', fr: 'semaine' },
  month: { en: 'month', fr: 'mois' },
  none: 'none',
};

const common = (viewer: Viewer, { name, instruction, ...badge }: BadgePlan) => ({
  id: badge.id,
  slug: badge.slug,
  name: say(name, viewer.language),
  badgeInstruction: say(instruction, viewer.language),
  externalRewardPoints: badge.reward,
  externalRewardName: currencyOf(viewer),
  frequency: say(PERIODS[badge.frequency], viewer.language),
});

export function presentBadge(viewer: Viewer, badge: BadgePlan, isColourful: boolean) {
  const { now, awards } = standingOf(viewer, badge);
  const isOpen = badge.frequency !== 'none';
  const isBegun = now.share > 0 || awards.length > 0 || badge.frequency === 'week';
  return {
    ...common(viewer, badge),
    iconUrl: iconOf(viewer, badge, isColourful || awards.length > 0),
    badgeStatus: now.share === 1 ? 'earned' : isBegun ? 'in_progress' : 'available',
    percentageCompletion: now.share,
    achievementStartDate: dayText(now.start),
    achievementEndDate: isOpen ? dayText(now.end) : null,
    dateEarned: awards[0] ? dayText(awards[0].day) : '0000-00-00',
    numAwardsEarned: awards.length,
    rewardPointsEarned: awards.length * badge.reward,
    datesAwarded: awards.map(({ day }) => {
      return { awarded: true, end_date: dayText(day), percentage_completion: 1 };
    }),
  };
}

export function presentUpcoming(viewer: Viewer) {
  const { today } = viewer;
  const year = Number(dayText(today).slice(0, 4));
  const lastDay = dayOf(`${year}-12-31`);
  return UPCOMING.map((badge) => ({
    ...common(viewer, badge),
    iconUrl: iconOf(viewer, badge, false),
    badgeStatus: 'upcoming',
    percentageCompletion: 0,
    achievementStartDate: dayText(badge.isNextYear ? lastDay + 1 : Math.min(today + 7, lastDay)),
    achievementEndDate: null,
    dateEarned: null,
    numAwardsEarned: 0,
    rewardPointsEarned: 0,
    datesAwarded: [],
  }));
}

/** The levels of the running week, each with the points that it takes. */
export function presentLevels(viewer: Viewer) {
  const { today, world, language } = viewer;
  const monday = mondayOf(today);
  const score = pointsBetween(viewer, monday, monday + 6);
  const next = LEVELS.find((level) => level.score > score);
  const reached = LEVELS.findLast((level) => level.score <= score);
  return {
    companyLevels: LEVELS.map(({ level, name, symbol, score: needed, reward }) => ({
      id: level,
      level,
      name: say(name, language),
      score: needed,
      image_url: pictureOf(world, `badge-${symbol}${needed <= score ? '' : '-locked'}`),
      // As text, though the achievements' own ids are numbers.
      ...(reward && { reward_id: String(level) }),
    })),
    companyLevelsTotal: LEVELS.length,
    scoreForPeriod: score,
    nextLevel: next?.level ?? 0,
    nextLevelName: next ? say(next.name, language) : '',
    currentLevelName: reached ? say(reached.name, language) : '',
    frequency: 'Week',
    remainingDays: monday + 6 - today,
    startDate: dayText(monday),
    endDate: dayText(monday + 6),
  };
}
