import { services, type Challenge } from '@/challenges/model';

const { helper: rules } = services;

/** The most completed goals that wait for their dismissal among the goals. */
export const COMPLETED_NUMBER_TO_SHOW = 3;

/** Running, then in the days of grace, then to come; of each the featured ones first. */
function rankOf(challenge: Challenge): number {
  const stage = rules.isUnstarted(challenge) ? 2 : rules.isInGracePeriod(challenge) ? 1 : 0;
  return 2 * stage + (rules.isFeatured(challenge) ? 0 : 1);
}

const byDeadline = rules.byDay('challengeDeadline');
const byStart = rules.byDay('startDate');

const compare = (one: Challenge, other: Challenge): number =>
  rankOf(one) - rankOf(other) ||
  (rules.isUnstarted(one) ? byStart(one, other) : byDeadline(one, other));

/** What the programme features, then the member's challenges; one that was just joined is among these. */
export function getChallengesData(challenges: Challenge[], featured: Challenge[]): Challenge[] {
  const own = challenges.filter((one) => !rules.isGoal(one));
  return [...featured.filter((one) => !own.includes(one)), ...own.sort(compare)];
}

/** The member's goals, those in their days of grace last, and after them what was completed. */
export function getGoalsData(challenges: Challenge[], completed: Challenge[]): Challenge[] {
  const goals = challenges.filter(rules.isGoal);
  return [
    ...new Set([
      ...goals.filter((goal) => !rules.isInGracePeriod(goal)),
      ...goals.filter(rules.isInGracePeriod),
      ...completed.slice(0, COMPLETED_NUMBER_TO_SHOW),
    ]),
  ];
}
