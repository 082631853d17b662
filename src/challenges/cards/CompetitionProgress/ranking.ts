import type { Challenge, LeaderboardEntry, LeaderboardRecord } from '@/challenges/model';

const PODIUM = 3;

/** The row of what takes part for the member: the member, or their team. */
function findOwnRow(
  challenge?: Challenge,
  leaderboard?: LeaderboardRecord,
): LeaderboardEntry | undefined {
  const id = challenge?.userEntity?.id;
  return leaderboard?.items?.find(
    ({ isViewer, itemEntityId }) => isViewer === 1 && String(itemEntityId) === String(id),
  );
}

export const leaderboardPosition = (challenge?: Challenge, leaderboard?: LeaderboardRecord) =>
  findOwnRow(challenge, leaderboard)?.rank || challenge?.progress?.rank;

export interface ShownRow extends LeaderboardEntry {
  /** The member's own row, below those of the podium. */
  isAppended?: boolean;
}

/** The head of a final leaderboard, and the member's row wherever it is not among these. */
export function leaderboardItems(
  challenge?: Challenge,
  leaderboard?: LeaderboardRecord,
): ShownRow[] {
  const podium = leaderboard?.items?.slice(0, PODIUM) ?? [];
  const own = findOwnRow(challenge, leaderboard);
  return own && !podium.includes(own) ? [...podium, { ...own, isAppended: true }] : podium;
}
