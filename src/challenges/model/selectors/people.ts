import { PARTICIPANTS_NUMBER_AVATARS } from '@/core/constants';
import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';
import { getPrivateSummary } from '@/core/utils/entitiesHelper';
import { intOrZero } from '@/core/utils/numbers';
import { formatPoints, formatPointsValue } from '@/core/utils/pointsHelper';
import { i18n, t } from '@/i18n';

import * as rules from '../rules';
import type {
  ChallengeParticipant,
  ChallengeTeam,
  Id,
  LeaderboardEntry,
  TeamChallenger,
  TeamEntry,
} from '../types';

import { getMyChallenges } from './lists';
import { getChallenge, getChallengeUserEntityId } from './records';
import { remember } from './remember';

const NO_ENTRIES: TeamEntry[] = [];
const isSameId = (a: unknown, b: unknown): boolean => String(a) === String(b);

// The scores of a competition.
export const getTeams = (state: AppState) => state.challenges.teams;
export const getChallengeTeamById = (state: AppState, teamId: Id): ChallengeTeam | undefined =>
  getTeams(state)[teamId];
/** The member's own team. */
export const getChallengeTeam = (state: AppState, id: Id): ChallengeTeam | undefined =>
  getChallengeTeamById(state, String(getChallengeUserEntityId(state, id)));

const findMember = (state: AppState, team: ChallengeTeam): TeamChallenger | undefined =>
  team.challengers?.find((one) => isSameId(one.id, core.getCurrentUserId(state)));

/** The member among the challengers of the team; null while the team isn't loaded. */
export function getChallengeTeamMember(state: AppState, id: Id): TeamChallenger | undefined | null {
  const team = getChallengeTeam(state, id);
  return team ? findMember(state, team) : null;
}
export function getCompetitionScore(state: AppState, id: Id): string {
  const member = getChallengeTeamMember(state, id);
  const score = member ? member.score : getChallenge(state, id)?.progress?.overallUserValue;
  return formatPoints(score, core.getCustomPointsUnit(state) ?? '');
}
export const getCompetitionTeamScore = (state: AppState, id: Id): string =>
  formatPointsValue(getChallenge(state, id)?.progress?.overallUserValue);

// Teams.
const challengersOf = (
  pick: (challengers: TeamChallenger[], userId: number | null) => TeamChallenger[],
) =>
  remember(
    (state: AppState, teamId: Id) => [
      getChallengeTeamById(state, teamId)?.challengers,
      core.getCurrentUserId(state),
    ],
    (challengers = [], userId) => pick(challengers, userId),
  );

export const getTeamCurrentMembers = challengersOf((all) =>
  all.filter(({ deleted }) => deleted === 0),
);
export const getTeamCurrentMembersWithoutCurrentUser = challengersOf((all, userId) =>
  all.filter(({ id, deleted }) => deleted === 0 && !isSameId(id, userId)),
);
export const getTeamFormerMembers = challengersOf((all) =>
  all.filter(({ deleted }) => deleted === 1).sort((a, b) => b.score - a.score),
);
export function getTeamUserObject(state: AppState, teamId?: Id): TeamChallenger | undefined | null {
  const team = teamId ? getChallengeTeamById(state, teamId) : undefined;
  return team ? findMember(state, team) : null;
}

const findEntity = <E extends { entityId?: Id }>(entries: E[], entityId?: Id): E | undefined =>
  entityId ? entries.find((entry) => isSameId(entry.entityId, entityId)) : undefined;

export const getTeamDetails = (
  state: AppState,
  id: Id,
  entityId?: Id,
): ChallengeParticipant | undefined =>
  findEntity(getChallenge(state, id)?.participants ?? [], entityId);
/** A team's entry. The lists of members come by pages, the membership whole. */
export const getTeamData = (state: AppState, id: Id, entityId?: Id): TeamEntry | undefined =>
  findEntity(getChallengeMembership(state, id) ?? NO_ENTRIES, entityId) ??
  findEntity(getChallengeMembers(state, id), entityId);
export const getTeamSearchResults = (state: AppState) => state.challenges.searchingResultTeams;
export const getChallengeIdsByTeamIds = (state: AppState) => state.challenges.challengeIdsByTeamIds;
export const getChallengeIdByTeamId = (state: AppState, teamId: Id): number | undefined =>
  getChallengeIdsByTeamIds(state)[teamId];

// Members.
const invited = (entries: TeamEntry[]) =>
  entries.filter(({ groupInfo }) => groupInfo?.invitedBy !== false);

export const getChallengeMembers = (state: AppState, id: Id): TeamEntry[] =>
  state.challenges.members[id] ?? NO_ENTRIES;
export const getChallengeMembersFiltered = remember(
  (state: AppState, id: Id) => [getChallengeMembers(state, id)],
  invited,
);
export const getChallengeMembersCount = (state: AppState, id: Id): number =>
  intOrZero(getChallenge(state, id)?.numChallengeParticipants);
export const getChallengePrivateMembersCount = (state: AppState, id: Id): number =>
  intOrZero(getChallenge(state, id)?.numPrivateChallengeParticipants);
/** The members, and at the end one row for all who keep to themselves. */
export const getChallengeMembersAndPrivateSummary = remember(
  (state: AppState, id: Id) => [
    getChallengeMembers(state, id),
    getChallengePrivateMembersCount(state, id),
    i18n.currentLocale(),
  ],
  (members, n): TeamEntry[] => {
    if (!n) return members;
    const summary = {
      ...getPrivateSummary(),
      firstName: t('privateUsersFirstNamePlaceHolderChallenge', { n }),
      lastName: t('privateUsersLastNamePlaceHolderChallenge'),
      description: t('privateUsersDescriptionChallenge'),
    };
    return [...members, summary];
  },
);
/** The first participants, as a card shows them. */
export const getChallengeParticipants = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge) => {
    if (!challenge || rules.isPersonal(challenge)) return [];
    const isOfGroups =
      rules.isTeamChallenge(challenge) || rules.isRegionsOrDepartmentsChallenge(challenge);
    const all = isOfGroups ? challenge.participants : challenge.challengeParticipants;
    return (all ?? []).slice(0, PARTICIPANTS_NUMBER_AVATARS);
  },
);
export const getChallengeMembership = (state: AppState, id: Id): TeamEntry[] | undefined =>
  state.challenges.memberships[id];
export const getChallengeMembershipInvitingTeams = remember(
  (state: AppState, id: Id) => [getChallengeMembership(state, id)],
  (membership = NO_ENTRIES) => invited(membership),
);

// Leaderboards.
export const getChallengeLeaderboard = (state: AppState, id: Id) =>
  state.challenges.leaderboards[id];
export const getChallengeLeaderboardForEntityId = (
  state: AppState,
  id: Id,
  entityId?: Id,
): LeaderboardEntry | undefined =>
  entityId
    ? getChallengeLeaderboard(state, id)?.items?.find((row) => isSameId(row.itemEntityId, entityId))
    : undefined;
export const getScoreLeaderboards = (state: AppState) => state.challenges.allLeaderBoards;

const toOptions = (challenges: { challengeId: number; challengeName: string }[]) =>
  challenges.map(({ challengeId, challengeName }) => ({ id: challengeId, label: challengeName }));

export const getFormattedChallenges = remember(
  (state: AppState) => [getMyChallenges(state)],
  toOptions,
);
export const getLeaderboardChallenges = remember(
  (state: AppState) => [getMyChallenges(state)],
  (challenges) => challenges.filter((challenge) => !rules.isGoalType(challenge)),
);
export const getFormatedLeaderboardChallenges = remember(
  (state: AppState) => [getLeaderboardChallenges(state)],
  toOptions,
);

// The challenge being built.
export const getNewChallenge = (state: AppState) => state.challenges.newChallenge;
export const getCreateChallengeStep = (state: AppState) => state.challenges.createChallengeStep;
export const getCreateChallengeSteps = (state: AppState) => state.challenges.createChallengeSteps;
