export { ExploreChallenges } from './ExploreChallenges';
export type { ExploreChallengesProps } from './useExploreChallenges';
