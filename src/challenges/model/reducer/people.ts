/*
 * Keeps teams, members, memberships and leaderboards current as actions arrive. A handler takes
 * the state and a payload and returns the next state; what belongs to one team or challenge goes
 * into a record under its id, while the overall leaderboards and the team search result are single
 * values. The members of a challenge have two writers: loadMembers brings them in by pages, and
 * dropping a team filters the same list.
 */
import { keepEqual, mergeRecords } from '@/core/keepEqual';
import { change, type Handlers } from '@/core/reducerTable';

import * as types from '../actionTypes';
import type { ChallengesState, ChallengeTeam, Id, LeaderboardRecord, TeamEntry } from '../types';

type State = ChallengesState;

interface MembersPayload {
  challengeId: Id;
  data: TeamEntry[];
  isReplace: boolean;
  isTeamChallenge: boolean;
}

/** Appends a page of members; one that an earlier page held is not shown twice. */
function loadMembers(state: State, payload: MembersPayload): State {
  const { challengeId, data, isReplace, isTeamChallenge } = payload;
  let members = data;
  // A replacing load takes the data as it came. Otherwise held entries go first, so the earlier
  // copy of a repeated one wins: 1, 2 and then a page of 2, 3 give 1, 2, 3.
  if (!isReplace) {
    // In a team challenge the entityId tells entries apart; it is also what DROP_TEAM compares
    // with the team's id.
    const idOf = (entry: TeamEntry) => (isTeamChallenge ? entry.entityId : entry.id);
    const known = new Set<unknown>();
    members = [...(state.members[challengeId] ?? []), ...data].filter((entry) => {
      const isNew = !known.has(idOf(entry));
      known.add(idOf(entry));
      return isNew;
    });
  }
  return change(state, { members: mergeRecords(state.members, { [challengeId]: members }) });
}

/** Teams, participants and leaderboards. */
export const peopleHandlers: Handlers<State> = {
  [types.GET_CHALLENGE_TEAM.SUCCESS]: (state, { team }: { team: ChallengeTeam }) =>
    change(state, { teams: mergeRecords(state.teams, { [team.teamId]: team }) }),
  // With its last member a team is gone.
  [types.DROP_TEAM]: (state, { challengeId, teamId }: { challengeId: Id; teamId: Id }) => {
    const { [teamId]: _gone, ...teams } = state.teams;
    const held = state.members[challengeId] ?? [];
    // Both ids become text first, so that 7 and '7' name the same team.
    const members = held.filter(({ entityId }) => String(entityId) !== String(teamId));
    return {
      ...state,
      teams,
      members: mergeRecords(state.members, { [challengeId]: members }),
    };
  },
  [types.GET_CHALLENGE_LEADERBOARD.SUCCESS]: (
    state,
    { leaderboard }: { leaderboard: LeaderboardRecord & { challengeId: Id } },
  ) =>
    change(state, {
      leaderboards: mergeRecords(state.leaderboards, { [leaderboard.challengeId]: leaderboard }),
    }),
  [types.GET_CHALLENGE_MEMBERSHIP.SUCCESS]: (
    state,
    { challengeId, membership }: { challengeId: Id; membership: TeamEntry[] },
  ) =>
    change(state, { memberships: mergeRecords(state.memberships, { [challengeId]: membership }) }),
  [types.GET_CHALLENGE_MEMBERS.SUCCESS]: loadMembers,
  [types.GET_LEADERBOARDS.SUCCESS]: (state, { data }: { data: LeaderboardRecord[] }) =>
    change(state, { allLeaderBoards: keepEqual(state.allLeaderBoards, data) }),
  [types.GET_SEARCH_TEAMS_RESULT.SUCCESS]: (state, { teams }: { teams: TeamEntry[] }) =>
    change(state, { searchingResultTeams: keepEqual(state.searchingResultTeams, teams) }),
};
