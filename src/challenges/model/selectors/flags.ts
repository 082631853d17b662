/*
 * Answers what the screens ask about requests: whether one is running, unanswered or failed, and
 * with what error. Most selectors are built once, at import, by handing an action type to a helper
 * from `requestFlags`, so the action type is the link between a request and its flags. The first
 * four read plain fields of the challenges state instead. Selectors from `errorOf` take the state
 * alone, while those from `errorWith` also need the id that the request was kept under.
 */
import {
  busy,
  busyWith,
  errorOf,
  errorWith,
  failedWith,
  unanswered,
  unansweredWith,
} from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from '../actionTypes';
import type { Id } from '../types';

/**
 * These four are values of the challenges state itself and don't depend on any request.
 */
export const hasTrackedChallenge = (state: AppState) => state.challenges.hasTrackedChallenge;
export const isShownFirstActivityTrackModal = (state: AppState) =>
  state.challenges.isShownFirstActivityTrackModal;
export const isHiddenActivityInformationText = (state: AppState) =>
  state.challenges.isHiddenActivityInformationText;
export const getIsCarouselInstructionalSlideDismissed = (state: AppState) =>
  state.challenges.carouselInstructionalSlideDismissed;

export const isLoadingChallenges = busy(types.GET_CHALLENGES);
export const isLoadingChallengesList = busy(types.GET_CHALLENGES_LIST);
export const isLoadingExploreChallenges = busy(types.GET_EXPLORE_CHALLENGES);
/**
 * Asks about the same action type as the loading flag above it, but a different question; a change
 * of the type has to reach both.
 */
export const isExploreChallengesUnanswered = unanswered(types.GET_EXPLORE_CHALLENGES);
export const isLoadingChallengeInfo = busyWith(types.GET_CHALLENGE_INFO);
export const isChallengeInfoUnanswered = unansweredWith(types.GET_CHALLENGE_INFO);
export const getChallengeInfoError = errorWith(types.GET_CHALLENGE_INFO);
export const isLeavingChallenge = busyWith(types.LEAVE_CHALLENGE);
export const isDeletingChallenge = busyWith(types.DELETE_CHALLENGE);
export const isChallengeUpdating = busyWith(types.UPDATE_CHALLENGE);
export const isCreatingChallenge = busy(types.CREATE_CHALLENGE);
export const getCreateChallengeError = errorOf(types.CREATE_CHALLENGE);
export const isLoadingRecommendedChallenges = busy(types.GET_CHALLENGE_RECOMMENDATIONS);
export const isLoadingRecommendedGoals = busy(types.GET_RECOMMENDED_GOALS);
export const isLoadingStarterGoals = busy(types.GET_STARTER_GOALS);
export const isStarterGoalsUnanswered = unanswered(types.GET_STARTER_GOALS);
/**
 * Setting several goals and setting one are separate action types, so neither flag speaks for the
 * other. The same holds for the two dismissing flags below.
 */
export const isSettingPersonalGoals = busy(types.SET_GOALS);
export const isSettingPersonalGoal = busyWith(types.SET_GOAL);
export const isLoadingInvitationDecline = busyWith(types.DECLINE_INVITATION);
export const isDismissing = busyWith(types.DISMISS_SINGLE_CHALLENGE);
export const isDismissingMultiple = busy(types.DISMISS_MULTIPLE_CHALLENGE);
export const isJoiningChallenge = busyWith(types.JOIN_CHALLENGE);
/** A join keeps its error with its challenge; `clearJoinChallengeError` takes the same id. */
export const getJoiningError = (state: AppState, challengeId?: Id) =>
  challengeId === undefined
    ? errorOf(types.JOIN_CHALLENGE)(state)
    : errorWith(types.JOIN_CHALLENGE)(state, challengeId);
/**
 * Joining by a team's id has its own action type, apart from `JOIN_CHALLENGE`. A screen that
 * offers both ways has to read both pairs of flags.
 */
export const isJoiningChallengeByTeamId = busyWith(types.JOIN_CHALLENGE_BY_TEAM_ID);
export const getJoiningByTeamIdError = errorWith(types.JOIN_CHALLENGE_BY_TEAM_ID);
export const isLoadingMembership = busyWith(types.GET_CHALLENGE_MEMBERSHIP);
export const isLoadingChallengeMembers = busyWith(types.GET_CHALLENGE_MEMBERS);
export const teamSearchIsloading = busyWith(types.GET_SEARCH_TEAMS_RESULT);
export const isCreatingTeam = busy(types.CREATE_TEAM);
export const isEditingTeam = busy(types.EDIT_TEAM);
/**
 * One error for both forms of the team screen. That of the creation comes first, and the one from
 * editing shows only while the creation has none.
 */
export const getCreateEditTeamError = (state: AppState) =>
  errorOf(types.CREATE_TEAM)(state) ?? errorOf(types.EDIT_TEAM)(state);
export const isChallengeTeamFailed = failedWith(types.GET_CHALLENGE_TEAM);
export const isChallengeTeamUnanswered = unansweredWith(types.GET_CHALLENGE_TEAM);
export const isLoadingLeaderboards = busy(types.GET_LEADERBOARDS);
export const isLeaderboardsUnanswered = unanswered(types.GET_LEADERBOARDS);
/**
 * The same action type as in the next selector, but asked for without an id.
 */
export const isLoadingActivityLogsNoFilter = busy(types.GET_ACTIVITY_LOGS);
export const isLoadingActivityLogs = busyWith(types.GET_ACTIVITY_LOGS);
export const isLoadingFilteredActivityLogs = busyWith(types.GET_FILTERED_ACTIVITY_LOGS);
/**
 * Further pages have an action type of their own, so loading more can be told apart from loading
 * the filtered list itself.
 */
export const isLoadingMoreFilteredActivityLogs = busyWith(types.GET_MORE_FILTERED_ACTIVITY_LOGS);
export const isLoadingActivityLogsExtended = busy(types.GET_ACTIVITY_LOGS_EXTENDED);
export const isTracking = busyWith(types.TRACK_ACTIVITY);
export const getTrackError = errorWith(types.TRACK_ACTIVITY);
export const isDeletingActivityLogs = busyWith(types.DELETE_ACTIVITY_LOGS);
export const getDeletingActivityLogsError = errorWith(types.DELETE_ACTIVITY_LOGS);
/**
 * A separate type from `TRACK_ACTIVITY`: `isTracking` doesn't cover the update that this flag
 * reports.
 */
export const isUpdatingAfterTracking = busy(types.UPDATE_AFTER_TRACKING);
