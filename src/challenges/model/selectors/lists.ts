import { MAX_SLIDES_COUNT } from '@/core/constants';
import type { AppState } from '@/core/state';

import { CHALLENGES_CAROUSEL_TYPES, ITEMS_PER_SLIDE } from '../constants';
import * as rules from '../rules';
import type { Challenge, ChallengeListType, Id } from '../types';

import { getChallenge } from './records';
import { remember } from './remember';

type ReadList = (state: AppState) => Challenge[];

/** The records of a list in its order; an id without a record is skipped. */
const itemsOf = (type: ChallengeListType): ReadList =>
  remember(
    (state: AppState) => [state.challenges[type].ids, state.challenges.items],
    (ids, items) => ids.map((id) => items[id]).filter((one) => one !== undefined),
  );

const countOf = (type: ChallengeListType) => (state: AppState) => state.challenges[type].count;

const filtered = (read: ReadList, isKept: (challenge: Challenge) => unknown): ReadList =>
  remember(
    (state: AppState) => [read(state)],
    (challenges) => challenges.filter(isKept),
  );

const notEnded = (read: ReadList): ReadList => filtered(read, ({ isEnded }) => isEnded !== 1);

/** A list in slides. */
const carouselOf = (read: ReadList) =>
  remember(
    (state: AppState) => [read(state)],
    (challenges) => rules.cutIntoPieces(challenges, ITEMS_PER_SLIDE),
  );

export const getMyChallenges = itemsOf('attending');
export const getMyChallengesCount = countOf('attending');
export const getAllChallengesList = itemsOf('all');
export const getAllChallengesListCount = countOf('all');
export const getCompanyChallengeItems = itemsOf('company');
export const getCompanyChallenges = notEnded(getCompanyChallengeItems);
export const getCompanyChallengesCount = countOf('company');
export const getCompanyChallengesCarousel = carouselOf(getCompanyChallenges);
export const getRecommendedChallengeItems = itemsOf('recommended');
export const getRecommendedChallenges = notEnded(getRecommendedChallengeItems);
export const getRecommendedChallengesCount = countOf('recommended');
export const getRecommendedChallengesCarousel = carouselOf(getRecommendedChallenges);
export const getRecentChallengeItems = itemsOf('recent');
export const getRecentChallenges = notEnded(getRecentChallengeItems);
export const getRecentChallengesCount = countOf('recent');
export const getInvitedChallengeItems = itemsOf('invites');
export const getInvitedChallenges = notEnded(getInvitedChallengeItems);
export const getInvitedChallengesCount = countOf('invites');
export const getInvitedChallengesCarousel = carouselOf(getInvitedChallenges);
export const getCompletedChallengesList = itemsOf('completed');
export const getCompletedChallengesListCount = countOf('completed');
export const getBonusChallenges = itemsOf('bonus');
export const getBonusChallengesListCount = countOf('bonus');
export const getChallengesCreatedByUser = itemsOf('user');
export const getChallengesCreatedByUserCount = countOf('user');

/** What the list of one display type shows, and how many the platform has of it. */
export const getChallengesByType = {
  all: { items: getAllChallengesList, count: getAllChallengesListCount },
  attending: { items: getMyChallenges, count: getMyChallengesCount },
  invites: { items: getInvitedChallenges, count: getInvitedChallengesCount },
  recommended: { items: getRecommendedChallenges, count: getRecommendedChallengesCount },
  recent: { items: getRecentChallenges, count: getRecentChallengesCount },
  company: { items: getCompanyChallenges, count: getCompanyChallengesCount },
  completed: { items: getCompletedChallengesList, count: getCompletedChallengesListCount },
  bonus: { items: getBonusChallenges, count: getBonusChallengesListCount },
};

export const getExploreChallengesCarousel = remember(
  (state: AppState) => [
    getCompanyChallenges(state),
    getRecommendedChallenges(state),
    getInvitedChallenges(state),
    getRecentChallenges(state),
  ],
  // One record stands for each id, so that the same challenge is the same object.
  (...lists) => [...new Set(lists.flat())].slice(0, MAX_SLIDES_COUNT),
);

export const getFeaturedChallengesArray = (state: AppState) =>
  state.challenges.featuredChallenges.ids;
export const getFeaturedChallengesItems = itemsOf('featuredChallenges');
export const getFeaturedChallengesNotHidden = filtered(
  getFeaturedChallengesItems,
  ({ isHidden }) => isHidden !== 1,
);

// The home carousel.
export const getChallengesIds = (state: AppState) => state.challenges.uncompletedCarousel.ids;
export const getChallengesIdsCount = countOf('uncompletedCarousel');
export const getChallenges = filtered(
  itemsOf('uncompletedCarousel'),
  ({ isDismissed }) => !isDismissed,
);
export const getCompletedChallenges = itemsOf('completedCarousel');
export const getCompletedChallengesCount = countOf('completedCarousel');
export const getAllChallenges = remember(
  (state: AppState) => [getChallenges(state), getCompletedChallenges(state)],
  (uncompleted, completed) => [...uncompleted, ...completed],
);
export const getNonPersonalChallenges = filtered(getChallenges, ({ isSolo }) => isSolo === 0);
export const getMyOrInvitedChallenges = filtered(
  getChallenges,
  ({ isMember, invitation }) => isMember === 1 || invitation?.invitedBy?.length,
);
export const getMyIsMemberChallenges = filtered(getChallenges, ({ isMember }) => isMember === 1);
/** Time alone starts a goal or ends its grace period; this list looks at the clock once a second. */
export const getMyIsMemberChallengesFiltered = remember(
  (state: AppState) => [getMyIsMemberChallenges(state), Math.floor(Date.now() / 1000)],
  (challenges) =>
    challenges.filter(
      (one) => !rules.isUnstartedWeeklyGoal(one) && !rules.isWeeklyGoalGracePeriodEnded(one),
    ),
);
const getListedRunningChallenges = notEnded(getMyChallenges);
const getRunningChallengesOnHome = filtered(
  getMyIsMemberChallenges,
  ({ isSolo, isEnded }) => isSolo === 0 && isEnded !== 1,
);
/** Without those in their days of grace. Until the list of the own challenges has come, those that home has. */
export const getMyRunningChallenges: ReadList = (state) =>
  getMyChallengesCount(state) === undefined
    ? getRunningChallengesOnHome(state)
    : getListedRunningChallenges(state);
export const getExploreChallenges = remember(
  (state: AppState) => [getChallenges(state)],
  (challenges) =>
    challenges
      .filter(
        ({ isMember, isSolo, isCompleted }) => isMember === 0 && isSolo === 0 && isCompleted === 0,
      )
      .slice(0, MAX_SLIDES_COUNT),
);

const CAROUSEL_FILTERS = {
  [CHALLENGES_CAROUSEL_TYPES.programCompetitions]: rules.filterProgramCompetitions,
  [CHALLENGES_CAROUSEL_TYPES.competitions]: rules.filterCompetitions,
  [CHALLENGES_CAROUSEL_TYPES.goals]: rules.filterPersonalGoals,
};

export const getChallengesByCarouselType = remember(
  (state: AppState, type: keyof typeof CHALLENGES_CAROUSEL_TYPES) => [
    getChallenges(state),
    type,
    rules.today(),
  ],
  (challenges, type) => CAROUSEL_FILTERS[type](challenges),
);

export const isCarouselUnfilled = (state: AppState): boolean =>
  getChallengesIdsCount(state) !== 0 && !getChallengesIds(state).length;

// What the member has completed.
export const getCompletedNotDismissedChallenges = filtered(
  getCompletedChallenges,
  (challenge) => challenge.isDismissed === 0 && !rules.isGoal(challenge),
);
export const getCompletedCompetitionsNumber = (state: AppState): number =>
  getCompletedNotDismissedChallenges(state).filter(
    (challenge) => challenge.isMember && rules.isCompetition(challenge),
  ).length;
export const getCompletedPersonalGoalsNumber = (state: AppState): number =>
  getCompletedNotDismissedChallenges(state).length - getCompletedCompetitionsNumber(state);

const sum = (challenges: Challenge[], valueOf: (challenge: Challenge) => number): number =>
  Math.round(challenges.reduce((total, challenge) => total + valueOf(challenge), 0));

export const getCompletedBonusNumber = (state: AppState): number =>
  sum(getCompletedNotDismissedChallenges(state), (one) => one.potentialBonusPoints ?? 0);
/** A competition's value is in points, a goal's in percent of its target. */
export const getTotalPointsForCompletedChallenges = (state: AppState): number =>
  sum(getCompletedNotDismissedChallenges(state), (challenge) => {
    const { overallUserValue = 0, overallPointsTargetValue = 0 } = challenge.progress ?? {};
    const isInPoints = rules.isCompetition(challenge);
    return isInPoints ? overallUserValue : (overallUserValue / 100) * overallPointsTargetValue;
  });

export const getRecentlyCompletedChallenges = filtered(
  getCompletedChallenges,
  (challenge) => rules.getDaysLeftToTrack(challenge) > 0,
);
export const getNotRecentlyCompletedChallenges = filtered(
  getCompletedChallenges,
  (challenge) => rules.getDaysLeftToTrack(challenge) === 0,
);

// Invitations.
export const getInvites: ReadList = (state) => state.challenges.invitedChallenges.challenges;
export const getActiveInvites = filtered(
  getInvites,
  ({ isEnded, invitation }) => isEnded !== 1 && invitation?.isInvited,
);
export const getChallengeInviter = (state: AppState, id: Id) =>
  getChallenge(state, id)?.invitation?.invitedBy?.[0];
export const getChallengeInvitersIds = remember(
  (state: AppState, id: Id) => [getChallengeInviter(state, id)?.userId],
  (userId) => (userId === undefined ? [] : [userId]),
);
