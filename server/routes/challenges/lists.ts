import { RECOMMENDED_GOALS, type GoalPlan } from '../../data/challengeGoals';
import { say, type Language } from '../../data/activities';
import type { Route } from '../../caller';
import { knownOnly, Refusal } from '../../http';
import { pageOf } from '../../shared/paging';
import { pictureOf } from '../../shared/pictures';

import { iconOf, presentChallenge } from './present';
import { isCompleted, isEnded, type ChallengeRecord } from './records';
import { canSee, challengeFor, isInvited, type Viewer } from './viewer';

const COMPANY = ['company', 'department', 'region'];
const MAX_COUNT = 20;

type Test = (challenge: ChallengeRecord, viewer: Viewer) => boolean;

/** The questions that a list may ask, each answered by 1 or 0. */
const TESTS: Record<string, Test> = {
  isMember: ({ people }, { userId }) => people.has(userId),
  isInvited: (challenge, { userId }) => isInvited(challenge, userId),
  isSolo: ({ isSolo }) => isSolo,
  isFeatured: ({ isFeatured }) => isFeatured,
  isEnded: (challenge, { today }) => isEnded(challenge, today),
  isUnstarted: ({ start }, { today }) => start > today,
  isCompleted: (challenge, { today }) => isCompleted(challenge, today),
  isCompanyChallenge: ({ entity }) => COMPANY.includes(entity),
  isAdminChallenge: ({ adminId }) => adminId !== null,
  isBonusChallenge: ({ bonusPoints, bonusCurrency }) => bonusPoints + bonusCurrency > 0,
};

const ORDERS: Record<string, (one: ChallengeRecord, other: ChallengeRecord) => number> = {
  'start-asc': (one, other) => one.start - other.start || one.id - other.id,
  'end-desc': (one, other) => other.end - one.end || other.id - one.id,
  'created-desc': (one, other) => other.id - one.id,
};

const LISTS = [
  ...['uncompletedCarousel', 'completedCarousel', 'invites', 'attending', 'recommended', 'recent'],
  ...['all', 'company', 'completed', 'bonus', 'onAndUpcoming', 'user', 'featuredChallenges'],
];

/** Lists that hold less than their questions ask for. */
const OWN_LISTS: Record<string, Test | undefined> = {
  // What members have made, the asker or others.
  user: ({ creatorId, adminId }) => creatorId !== null && adminId === null,
  completed: ({ people }, { userId }) => people.has(userId),
};

const oneOf = (value: string, values: string[], name: string) => {
  if (!values.includes(value)) throw new Refusal(400, 'invalid_parameter', '', `${name}: ${value}`);
};

/** For how many days a result stays among the challenges that a member takes part in. */
const RESULT_DAYS = 14;

/**
 * What a list without a name leaves to its questions alone. Among the challenges that the member takes part in
 * those stay for a while that have ended, until their result was dismissed; the completed ones wait for the same.
 */
function isWaiting(challenge: ChallengeRecord, viewer: Viewer, query: Record<string, string>) {
  const { filter, isCompleted: completed, isMember, isEnded: ended } = query;
  const isOwn = challenge.people.has(viewer.userId) && !challenge.dismissedBy.has(viewer.userId);
  if (filter || ended || !isCompleted(challenge, viewer.today)) return undefined;
  if (completed === '1') return isOwn ? undefined : false;
  const isRecent = viewer.today - challenge.end <= RESULT_DAYS;
  return isMember === '1' && completed === '0' ? !challenge.isSolo && isOwn && isRecent : undefined;
}

function listFor(viewer: Viewer, query: Record<string, string>): ChallengeRecord[] {
  const { filter = 'all', order = 'start-asc' } = query;
  knownOnly(query, 'filter', 'order', 'start', 'maxCount', ...Object.keys(TESTS));
  oneOf(filter, LISTS, 'filter');
  oneOf(order, Object.keys(ORDERS), 'order');
  const tests = Object.entries(TESTS).filter(([name]) => name in query);
  tests.forEach(([name]) => oneOf(query[name]!, ['0', '1'], name));
  return [...viewer.book.challenges.values()]
    .filter((challenge) => {
      // The weeks of a goal that has started anew are told by the running one.
      if (challenge.isSuperseded && isCompleted(challenge, viewer.today)) return false;
      const waits = isWaiting(challenge, viewer, query);
      if (waits !== undefined) return waits;
      if (!(OWN_LISTS[filter]?.(challenge, viewer) ?? true)) return false;
      return (
        canSee(challenge, viewer) &&
        tests.every(([name, test]) => test(challenge, viewer) === (query[name] === '1'))
      );
    })
    .sort(ORDERS[order]);
}

function presentPage(viewer: Viewer, query: Record<string, string>, usualCount?: number) {
  const { rows, total } = pageOf(listFor(viewer, query), query, usualCount);
  return {
    challenges: rows.map((challenge) => ({
      ...presentChallenge(viewer, challenge),
      num_members: challenge.people.size,
      num_events: 0,
    })),
    totalNumberOfChallenges: total,
  };
}

const PERIODS: Record<string, Record<Language, string>> = {
  daily: { en: 'every day', fr: 'chaque jour' },
  weekly: { en: 'every week', fr: 'chaque semaine' },
};

function presentGoal({ world, language }: Viewer, goal: GoalPlan) {
  const { unit, quantity } = goal;
  const { activity } = unit;
  const unitName = unit.names[language][quantity === 1 ? 1 : 0];
  return {
    goalName: say(goal.name, language),
    recommendedGoalsId: goal.id,
    starter: goal.starter,
    categorySlug: activity.category.slug,
    categoryName: say(activity.category.name, language),
    icon_url: iconOf(world, goal.id),
    imageUrl: pictureOf(world, goal.picture),
    instruction: `${activity.name[language]}${language === 'fr' ? ' :' : ':'} ${quantity.toLocaleString(language)} ${unitName} ${PERIODS[goal.frequency]![language]}`,
    description: '',
    frequency: goal.frequency,
    duration: goal.isRestarting ? 1 : 4,
    durationUnits: 'weeks',
    activity: activity.id,
    units: { id: unit.id, points: unit.points },
    quantity,
    category: null,
    isBonusChallenge: goal.bonusPoints ? '1' : '0',
    potentialBonusPoints: goal.bonusPoints,
    potentialBonusCurrency: 0,
    bonusAutoReward: 0,
    ...(goal.isRestarting && { restartDay: 'monday', smartMode: '1' }),
  };
}

export function registerLists(route: Route<Viewer>): void {
  route('GET', 'challenges', (viewer, { query }) => presentPage(viewer, query, MAX_COUNT));
  route('GET', 'challenges/invitations', (viewer) =>
    presentPage(viewer, { isInvited: '1', isMember: '0', isCompleted: '0' }),
  );
  route('GET', 'challenges/recommendations', (viewer, { query }) => {
    const { starter } = query;
    knownOnly(query, 'starter');
    return RECOMMENDED_GOALS.filter(
      (goal) => starter === undefined || (starter === '1') === goal.starter > 0,
    ).map((goal) => presentGoal(viewer, goal));
  });
  route('GET', 'challenges/:id', (viewer, { params, query }) => {
    knownOnly(query, 'light');
    return presentChallenge(viewer, challengeFor(viewer, params.id), query.light === '1');
  });
}
