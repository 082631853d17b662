import { services, type Challenge } from '@/challenges/model';

/** The tabs in their order, with the keys of their names. */
const LABELS = {
  about: 'about',
  progress: 'progress',
  leaderboard: 'leaderboard',
  myTeam: 'my_team',
  stream: 'feed',
} as const;
export type TabId = keyof typeof LABELS;

const { isGoalType, isMember, isPersonal, isStarted, isUserCompanyPartner } = services.helper;

/** The tabs that a challenge has; as long as its record isn't there, those of most. */
export function getTabs(challenge?: Challenge): { id: TabId; label: string }[] {
  const isRunning = Boolean(challenge) && isMember(challenge) && isStarted(challenge);
  const rules: Record<TabId, boolean> = {
    about: true,
    progress: isRunning,
    leaderboard: isRunning && !isPersonal(challenge) && !isGoalType(challenge),
    myTeam: !challenge || !isUserCompanyPartner(challenge),
    stream: !challenge || !isPersonal(challenge),
  };
  return (Object.keys(LABELS) as TabId[])
    .filter((id) => rules[id])
    .map((id) => ({ id, label: LABELS[id] }));
}

/** The tab that a screen opens on; it stays when the record arrives later. */
export function getFirstTab(challenge?: Challenge, isLeaderboard = false): TabId {
  const ids = getTabs(challenge).map(({ id }) => id);
  if (isLeaderboard && ids.includes('leaderboard')) return 'leaderboard';
  return ids.includes('progress') ? 'progress' : 'about';
}
