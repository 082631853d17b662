/*
 * Builds the requests for challenges, teams, invitations, leaderboards and activity logs, and
 * hands back what the request helpers return without storing it. Reads that go through `upToDate`
 * pass it a function, so the request starts when that function is called. Writes pass `changing` a
 * request that has already started. Both are given the same `NAME`, which ties the writes to those
 * reads. Reads of teams, leaderboards, participants, recommendations and the activity catalogue go
 * out without `upToDate`.
 */
import { getList, http } from '@/core/http';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { getBaseUrl, url } from '@/core/sessionRecord';
import { changing, upToDate } from '@/core/upToDate';
import { createUuid } from '@/platform/uuid';

import { DEFAULT_TIME_ID, NAME } from './constants';
import type {
  ActivityLogEntry,
  ActivityToTrack,
  Challenge,
  ChallengesPage,
  ChallengeTeam,
  DateText,
  Id,
  LeaderboardRecord,
  RecommendedGoal,
  ServedActivityCategory,
  TeamEntry,
} from './types';

/** Query parameters; an absent one is not sent. */
export type Query = Record<string, unknown>;

/**
 * Each value joins a field and a direction, in the form in which the `order` parameter carries
 * them.
 */
const ORDERS = {
  start: 'start-asc',
  latestEnd: 'end-desc',
  latest: 'created-desc',
  firstName: 'firstname-asc',
} as const;

/** The query of each list; a list without a row takes that of `all`. */
const FILTER_PARAMS: Record<string, Query | undefined> = {
  attending: { isCompleted: 0, isMember: 1, order: ORDERS.start },
  invites: { isMember: 0, isInvited: 1, order: ORDERS.start },
  company: { isCompleted: 0, isCompanyChallenge: 1, order: ORDERS.start },
  completed: { isCompleted: 1, order: ORDERS.latestEnd },
  recommended: { isCompleted: 0, isAdminChallenge: 1, order: ORDERS.latest },
  recent: { isCompleted: 0, order: ORDERS.latest },
  all: { order: ORDERS.start },
  // What home shows never grows shorter: nothing that has long ended may come into it.
  uncompletedCarousel: { isCompleted: 0, order: ORDERS.start },
  bonus: { isBonusChallenge: 1, isCompleted: 0, order: ORDERS.start },
};

/**
 * The sub path is joined in as it stands, and an empty one counts as none: "invitations" gives
 * challenges/invitations, nothing gives challenges.
 */
const getChallengesUrl = (sub?: string) => getBaseUrl(sub ? `challenges/${sub}` : 'challenges');

/**
 * The caller's parameters are spread last and so win over the defaults: `{ start: 20 }` asks for
 * the 20 records after the first 20 and keeps the other three defaults. A key that is present but
 * undefined also replaces its default, so `{ maxCount: undefined }` drops the limit of 20.
 */
export const getChallenges = (params: Query = {}) =>
  upToDate(NAME, () =>
    http.get<ChallengesPage>(getChallengesUrl(), {
      params: { isCompleted: 0, order: ORDERS.start, maxCount: 20, start: 0, ...params },
    }),
  );

/**
 * The row of the filter comes first, then the caller's parameters, then `isSolo`, which no caller
 * can override: personal goals stay out. The filter's name is itself sent along. For example, `{
 * filter: 'invites', start: 20 }` sends isMember 0, isInvited 1, order start-asc, filter invites,
 * start 20 and isSolo 0. No page size is added here, unlike in `getChallenges`.
 */
export const getChallengesList = (params: Query & { filter: string }) =>
  upToDate(NAME, () =>
    http.get<ChallengesPage>(getChallengesUrl(), {
      params: { ...(FILTER_PARAMS[params.filter] ?? FILTER_PARAMS.all), ...params, isSolo: 0 },
    }),
  );

export const getInvitations = () =>
  upToDate(NAME, () => http.get<ChallengesPage>(getChallengesUrl('invitations')));

/**
 * One request serves the three exports below; what sets their results apart is the parameters that
 * the callers give.
 */
const getRecommendations = (params?: Query) =>
  getList<RecommendedGoal>(getChallengesUrl('recommendations'), { params });
/**
 * Takes no argument, so that nothing a caller passes on by accident can end up in the query.
 */
export const getChallengeRecommendations = () => getRecommendations();
export const getRecommendedGoals = getRecommendations;
export const getStarterGoals = getRecommendations;

/** The light form leaves out what only the details screens show. */
export const getChallenge = (challengeId: Id, light = false, timeout?: number) =>
  upToDate(NAME, () =>
    http.get<Challenge>(url`challenges/${challengeId}` + (light ? '?light=1' : ''), { timeout }),
  );

/**
 * The answer comes without `teamId`, as its type says; a caller that stores it as a
 * `ChallengeTeam` has to add the id that it asked with.
 */
export const getChallengeTeam = (challengeId: Id, teamId: Id) =>
  http.get<Omit<ChallengeTeam, 'teamId'>>(url`challenges/${challengeId}/entities/${teamId}/users`);

/**
 * The id goes into the query alone. `challengeId` on the record is for the app to set, so the
 * caller must still know which challenge it asked for.
 */
export const getChallengeLeaderboard = (challengeId: Id) =>
  getList<LeaderboardRecord>(url`leaderboards?challengeId=${challengeId}`);

export const getLeaderboards = (params?: Query) =>
  getList<LeaderboardRecord>(getBaseUrl('leaderboards'), { params });

/**
 * Sends a start but no page size, whereas `getChallengeMembers` limits the page for the same
 * address.
 */
export const getChallengeMembership = (challengeId: Id) =>
  getList<TeamEntry>(
    url`memberships/challenge_set/${challengeId}?order=${ORDERS.firstName}&start=0`,
  );

/**
 * The kind of challenge picks the address: one lists the teams of a group challenge, the other its
 * single participants. The caller's parameters come last, so a later page needs just a new
 * `start`, while the size and the order by first name stay the same.
 */
export const getChallengeMembers = (challengeId: Id, isTeamChallenge: boolean, params?: Query) =>
  getList<TeamEntry>(
    isTeamChallenge
      ? url`memberships/challenge_set/${challengeId}`
      : url`memberships/challenges/${challengeId}`,
    { params: { start: 0, maxCount: MEMBERS_MAX_COUNT, order: ORDERS.firstName, ...params } },
  );

/**
 * Asks the same address as `getChallengeMembership`, narrowed by the text; it sends neither an
 * order nor a page size.
 */
export const searchTeamsForGroupChallenge = ({
  searchText,
  challengeId,
}: {
  searchText: string;
  challengeId: Id;
}) => getList<TeamEntry>(url`memberships/challenge_set/${challengeId}?search=${searchText}`);

/** The entity that joins is the member, or the team. */
export const joinChallenge = (challengeId: Id, representedEntityId: Id) =>
  changing(NAME, http.post(url`memberships/challenges/${challengeId}`, { representedEntityId }));

/**
 * The answer names the challenge by `id`, not by `challengeId` as the challenge records do.
 */
export const getChallengeByTeamId = (teamId: Id) =>
  http.get<{ id: number }>(url`challenges/teams/accepts/${teamId}`);

/**
 * Uses the address that `joinChallenge` posts to, but names no entity: the challenge is all that
 * is sent.
 */
export const leaveChallenge = (challengeId: Id) =>
  changing(NAME, http.delete(url`memberships/challenges/${challengeId}`));

export const declineInvitation = (invitationId: Id) =>
  changing(NAME, http.delete(url`challenges/${invitationId}/invitations`));

export const createTeam = (challengeId: Id, name: string, inviteUserIds: Id[], picture: unknown) =>
  changing(NAME, http.post(url`challenges/${challengeId}/teams`, { name, inviteUserIds, picture }));

/**
 * The two lists of ids carry changes, whom to invite and whom to remove, and not the team as it
 * should be afterwards. Name and picture go along in each call.
 */
export const editTeam = (
  challengeId: Id,
  teamId: Id,
  name: string,
  inviteUserIds: Id[],
  removeUserIds: Id[],
  picture: unknown,
) =>
  changing(
    NAME,
    http.put(url`challenges/${challengeId}/teams/${teamId}`, {
      name,
      inviteUserIds,
      removeUserIds,
      picture,
    }),
  );

export const createChallenge = (body: object) =>
  changing(NAME, http.post<Challenge>(getChallengesUrl(), body));

/**
 * The id is read from the body to build the address and also stays in the body that is sent.
 */
export const updateChallenge = (body: { challengeId: Id; picture?: unknown }) =>
  changing(NAME, http.put<Challenge>(url`challenges/${body.challengeId}`, body));

export const deleteChallenge = (challengeId: Id) =>
  changing(NAME, http.delete(url`challenges/${challengeId}`));

/**
 * Shares its address and method with `setFeaturedChallengeDismissed`; the field in the body alone
 * tells the two apart. This one matches `isDismissed` on the record.
 */
export const setSingleChallengeDismissed = (challengeId: Id) =>
  changing(NAME, http.put<Challenge>(url`challenges/${challengeId}/entities`, { dismissed: 1 }));

/**
 * The field sent is `hide`, while the record reports the result as `isHidden`.
 */
export const setFeaturedChallengeDismissed = (challengeId: Id) =>
  changing(NAME, http.put<Challenge>(url`challenges/${challengeId}/entities`, { hide: 1 }));

/**
 * Brings whole categories with their activities and units nested inside, not a flat list of units.
 */
export const getActivityUnits = () =>
  http.get<ServedActivityCategory[]>(getBaseUrl('activity_categories'));

/**
 * The default stands in for an omitted or undefined id only; any other value is sent as given.
 */
export const getActivityLogs = (timePeriodId: Id = DEFAULT_TIME_ID) =>
  upToDate(NAME, () =>
    http.get<ActivityLogEntry[]>(url`activity_logs/?timePeriodId=${timePeriodId}`),
  );

/**
 * No default time filter is added here: the caller's parameters are the whole query.
 */
export const getFilteredActivityLogs = (params: Query) =>
  upToDate(NAME, () => http.get<ActivityLogEntry[]>(getBaseUrl('activity_logs'), { params }));

/** The logs of a range of days, either end of which may be open. */
export function getActivityLogsFromTo(
  startDate?: DateText,
  endDate?: DateText,
  maxCount?: number,
  offset?: number,
) {
  // The filter goes by truth, so a 0 is left out just like an undefined value: a `maxCount` of 50
  // with an `offset` of 0 gives "maxCount=50". It also makes the `!` below hold, since no
  // undefined value gets as far as the encoding.
  const query = Object.entries({ startDate, endDate, maxCount, offset })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`);
  // The values are already encoded and joined here, so they go in as part of the address and not
  // as `params`.
  const address = getBaseUrl(`activity_logs/?${query.join('&')}`);
  return upToDate(NAME, () => http.get<ActivityLogEntry[]>(address));
}

export const deleteActivityLog = (activityLogId: Id) =>
  changing(NAME, http.delete(url`activity_logs/${activityLogId}`));

/**
 * The text and the picture are those of a feed post about the tracking. The platform records a uuid once,
 * however often it arrives.
 */
export const trackActivity = (
  activities: ActivityToTrack[],
  shareWithFilterId: Id,
  text: unknown = '',
  image: unknown = '',
  uuid = createUuid(),
) =>
  changing(
    NAME,
    http.post<{ streamItemId?: Id } | null>(getBaseUrl('activity_logs'), {
      activities,
      shareWithFilterId,
      text,
      image,
      uuid,
      preventActivityStreamsCreation: 1,
    }),
  );
