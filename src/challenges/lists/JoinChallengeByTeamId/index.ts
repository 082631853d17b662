export { JoinChallengeByTeamId } from './JoinChallengeByTeamId';
export type { JoinByTeamIdHandle } from './useJoinChallengeByTeamId';
