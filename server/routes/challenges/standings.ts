import type { Day } from '../../days';

import type { Book } from './book';
import { rounded } from './habits';
import { POOLED } from './people';
import { percentOf, periodsOf } from './progress';
import { sum, type ChallengeRecord, type Team } from './records';

export interface Standing {
  /** Of the person or the team. */
  id: number;
  score: number;
  rank: number;
}

/** Ranks by score; equal scores share a place. */
export function rank(scores: { id: number; score: number }[]): Standing[] {
  const sorted = [...scores].sort((one, other) => other.score - one.score || other.id - one.id);
  let place = 0;
  return sorted.map((entry, index) => {
    if (entry.score !== sorted[index - 1]?.score) place = index + 1;
    return { ...entry, rank: place };
  });
}

/** Whether the contestants are teams: of members, or everybody of a department, region or company. */
export const isOfTeams = ({ entity }: ChallengeRecord): boolean =>
  entity === 'group' || POOLED.includes(entity);

/** Points in a competition, percent of the whole in a goal. */
export function scoreOf(
  book: Book,
  challenge: ChallengeRecord,
  userId: number,
  today: Day,
): number {
  if (!challenge.goal) return rounded(book.pointsFor(challenge, userId, today));
  const percents = periodsOf(challenge).map(({ start, end }) =>
    start > today
      ? 0
      : Math.min(
          100,
          percentOf(book.pointsFor(challenge, userId, today, start, end), challenge.goal),
        ),
  );
  return rounded(sum(percents) / percents.length);
}

/** Teams differ in size, so their score is that of a member on average. */
function teamScoreOf(
  book: Book,
  challenge: ChallengeRecord,
  { members }: Team,
  today: Day,
): number {
  const total = sum([...members].map((userId) => scoreOf(book, challenge, userId, today)));
  return rounded(total / Math.max(1, members.size));
}

export function standingsOf(book: Book, challenge: ChallengeRecord, today: Day): Standing[] {
  return book.resultOf(challenge, `standings ${today}`, () => {
    const { people, teams } = challenge;
    return rank(
      isOfTeams(challenge)
        ? teams.map((team) => ({
            id: team.id,
            score: teamScoreOf(book, challenge, team, today),
          }))
        : [...people].map((id) => ({ id, score: scoreOf(book, challenge, id, today) })),
    );
  });
}

/** Who has reached the goal of the running period. */
export function completedBy(book: Book, challenge: ChallengeRecord, today: Day): number[] {
  if (!challenge.goal || challenge.isSolo || today < challenge.start) return [];
  return book.resultOf(challenge, `completed ${today}`, () => {
    const periods = periodsOf(challenge);
    const { start, end } = periods.find((period) => today <= period.end) ?? periods.at(-1)!;
    return [...challenge.people].filter(
      (id) => book.pointsFor(challenge, id, today, start, end) >= challenge.goal,
    );
  });
}
