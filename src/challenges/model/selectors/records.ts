/*
 * Finds one challenge by id and answers single questions about it. getChallenge looks among the
 * stored challenges first, then among the recommended and the starter goals, so the same selectors
 * serve a goal that is known only by its name. `facet` turns a rule about a record into a selector
 * on top of that lookup.
 */
import { ENTITIES } from '@/core/constants';
import type { AppState } from '@/core/state';
import { i18n } from '@/i18n';

import * as rules from '../rules';
import type { Challenge, DateText, Id, RecommendedGoal } from '../types';

import { getRecommendedGoal, getStarterGoal } from './recommendations';
import { remember } from './remember';

/** A challenge; where a screen names a recommended goal, that goal's record. */
export type ChallengeOrGoal = Challenge & Partial<Omit<RecommendedGoal, keyof Challenge>>;

/**
 * Reads stored challenges alone, without falling back on goals.
 */
export const getChallengeObject = (state: AppState, id: Id): Challenge | undefined =>
  state.challenges.items[id];

/** The record of an id; else the recommended or starter goal of that name. */
export const getChallenge = (state: AppState, id: Id): ChallengeOrGoal | undefined =>
  getChallengeObject(state, id) ??
  ((getRecommendedGoal(state, id) ?? getStarterGoal(state, id)) as ChallengeOrGoal | undefined);

export const getLastCreatedChallengeId = (state: AppState) => state.challenges.lastCreatedId;
export const getLastCreatedChallenge = (state: AppState): Challenge | undefined =>
  state.challenges.items[String(getLastCreatedChallengeId(state))];

/**
 * Nothing is remembered here: each call looks the record up and runs `read`, which must cope with
 * undefined. A `read` that builds a new object would give its readers another one on each call.
 */
const facet =
  <V>(read: (challenge: ChallengeOrGoal | undefined) => V) =>
  (state: AppState, id: Id): V =>
    read(getChallenge(state, id));

export const getChallengeUserEntityId = facet((challenge) => challenge?.userEntity?.id);
export const isBonusChallenge = facet((challenge) => challenge?.isBonusChallenge);
export const isNotificationShown = facet((challenge) => challenge?.isNotificationShown);
export const isTeamChallenge = facet(rules.isTeamChallenge);
/**
 * The same selector under a second name, as with getIsAfterDeadline below.
 */
export const getIsTeamChallenge = isTeamChallenge;
export const isRegionsOrDepartmentsChallenge = facet(rules.isRegionsOrDepartmentsChallenge);
export const getIsCompletedChallenge = facet(rules.isCompleted);
export const getIsInGracePeriodChallenge = facet(rules.isInGracePeriod);
export const isAfterDeadline = facet(rules.isAfterDeadline);
export const getIsAfterDeadline = isAfterDeadline;
export const getIsPersonalChallenge = facet(rules.isPersonal);
/**
 * Also true when no record is found, as a missing `isSolo` counts as not solo.
 */
export const isWithOther = facet((challenge) => !challenge?.isSolo);
export const getChallengeStartDate = facet(
  (challenge): DateText | undefined => challenge?.startDate,
);
export const isTrackByDevice = facet(rules.isTrackByDevice);
export const isTeamSizeIncorrect = facet(rules.isTeamSizeIncorrect);
export const isRestartGoal = facet(rules.isRestartGoal);
export const isSmartModeGoal = facet(rules.isSmartModeGoal);
export const getConnectedDeviceName = facet(rules.getConnectedDeviceName);
export const getAllConnectedDevicesNames = facet(rules.getAllConnectedDevicesNames);
export const getGoalChallengeIcon = facet((challenge) => challenge?.challengeIconURL);
/**
 * This field comes with a recommended goal, while a challenge has its icon in `challengeIconURL`.
 */
export const getRecommendedGoalIcon = facet((challenge) => challenge?.icon_url);

/** "goal", "competition" or "challenge", in the form that sentences take it. */
export const getChallengeType = facet((challenge) => {
  // A goal that isn't personal is spoken of as a challenge, and so is a record without a type.
  const isSharedGoal = rules.isGoalType(challenge) && !rules.isPersonal(challenge);
  const kind = isSharedGoal ? undefined : challenge?.challengeType;
  return rules.getKindInSentence(kind ?? ENTITIES.challenge);
});

/** The day by which counts of days change: at the very stroke of midnight they are yesterday's. */
const getCountedDay = (): DateText => rules.dayOf(new Date(Date.now() - 1));

/**
 * `work` doesn't take the day and the language, but they must be inputs: without them a kept "3
 * days" would stay after midnight or after a switch to French.
 */
export const getRemainingInfo = remember(
  (state: AppState, id: Id) => [getChallenge(state, id), getCountedDay(), i18n.currentLocale()],
  (challenge) => rules.getRemainingInfo(challenge),
);
