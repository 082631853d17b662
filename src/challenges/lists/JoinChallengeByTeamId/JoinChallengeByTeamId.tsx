import { JoinChallengeByTeamIdBase } from './useJoinChallengeByTeamId';

/** Joins a team of which only the id is known, when its owner says so, and opens what came of it. */
export const JoinChallengeByTeamId = JoinChallengeByTeamIdBase(function JoinChallengeByTeamId() {
  return null;
});
