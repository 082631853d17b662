/*
 * Reads the core part of the app's state for the rest of the program and derives filter lists,
 * names, roles and dates from it. Plain functions fetch single values, mostly by way of the
 * general slice and the current user; where a result would be a new list or needs a search,
 * createSelector keeps it until its input changes. The time filters form a chain, from the stored
 * list to the sorted one and on to the default. Nothing here changes the state, so lists are
 * copied before they are sorted.
 */
import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import {
  DATE_FORMATS,
  FILTER_TYPES,
  KEYBOARD_TYPES,
  SHARE_WITH_REFERENCES,
  USER_ROLES,
} from './constants';
import { BUILDS } from './editions';
import type { AppState } from './state';

import type { CurrentUser, Filter } from './types';

const getGeneral = (state: AppState) => state.core.general;

export const getBuildName = (state: AppState) => getGeneral(state).build;
export const getPartnerSubdomain = (state: AppState) => getGeneral(state).partnerSubdomain;
export const isGeneralLoginPage = (state: AppState) => getPartnerSubdomain(state) === 'login';
export const isTavlin = (state: AppState) => getBuildName(state) === BUILDS.tavlin;
export const isFernwise = (state: AppState) => getBuildName(state) === BUILDS.myfernwise;
export const isQuarn = (state: AppState) => getBuildName(state) === BUILDS.quarn;
export const nameKeyboardType = (state: AppState) =>
  isFernwise(state) ? KEYBOARD_TYPES.ascii : KEYBOARD_TYPES.default;
export const rememberMeEnabled = (state: AppState) => getGeneral(state).rememberMeEnabled;
export const getPushNotificationsConfig = (state: AppState) =>
  getGeneral(state).pushNotificationsConfig;

/**
 * The key is a request's base type or, if it was sent with one, its requestId, as loadingReducer
 * writes it. Undefined means that no such request has started since the last reset; false means
 * that the newest one has ended.
 */
export const isLoading = (state: AppState, requestKey: string): boolean | undefined =>
  state.core.loading[requestKey];
export const getError = (state: AppState, requestKey: string) => state.core.error[requestKey];
export const getToasts = (state: AppState) => state.core.toasts;

/**
 * One shared empty list. A new [] on each call would be a different reference every time and make
 * readers that compare by reference take it for a change.
 */
const NO_FILTERS: Filter[] = [];

export const getFilters = (state: AppState) => getGeneral(state).filters;
export const getShareWithFilters = (state: AppState) => getFilters(state)[FILTER_TYPES.SHARE_WITH];
export const getStreamFilters = (state: AppState) => getFilters(state)[FILTER_TYPES.STREAM_ITEMS];
export const getDefaultStreamFilter = createSelector(getStreamFilters, (filters) =>
  filters?.find(({ isDefault }) => isDefault),
);
export const getTimeFiltersOriginal = (state: AppState) =>
  getFilters(state)[FILTER_TYPES.TIME_PERIODS];
/**
 * Sorts a copy, because sort works in place and would alter the stored list. The ids are texts and
 * are compared as numbers, so "9" comes before "10", which a comparison of texts would reverse.
 */
export const getTimeFilters = createSelector(getTimeFiltersOriginal, (filters) =>
  filters
    ? [...filters].sort((a, b) => parseInt(a.filterId, 10) - parseInt(b.filterId, 10))
    : NO_FILTERS,
);
/**
 * Gives null for an empty list but undefined when there are filters and none has isDefault 1, so
 * callers should test for both.
 */
export const getDefaultTimeFilter = createSelector(getTimeFilters, (filters) =>
  filters.length ? filters.find(({ isDefault }) => isDefault === 1) : null,
);
/**
 * Larger isDefault values come first, and since sort is stable, equal ones keep their order by id:
 * ids 1, 2, 3 with the flags 0, 1, 0 come out as 2, 1, 3.
 */
export const getTimeFiltersSortedByDefault = createSelector(getTimeFilters, (filters) =>
  [...filters].sort((a, b) => b.isDefault - a.isDefault),
);
export const getActivitiesFilters = (state: AppState) => getFilters(state)[FILTER_TYPES.ACTIVITES];
/**
 * Puts each filter, stripped of its subFilters, directly before those subFilters: A with a1 and
 * a2, then B, becomes A, a1, a2, B. Only one level is opened.
 */
export const getActivitiesFiltersWithSubFilters = createSelector(getActivitiesFilters, (filters) =>
  (filters ?? NO_FILTERS).flatMap(({ subFilters, ...filter }) => [
    filter as Filter,
    ...(subFilters ?? NO_FILTERS),
  ]),
);
export const getDefaultActivitiesFilter = (state: AppState) =>
  getActivitiesFiltersWithSubFilters(state)[0];
export const getOnlyMeFilter = createSelector(getShareWithFilters, (filters) =>
  filters?.find(({ referenceName }) => referenceName === SHARE_WITH_REFERENCES.onlyMe),
);

/** The value, or the default when the field is absent; a stored null stays null. */
const orDefault = <T, D>(value: T | undefined, fallback: D): T | D =>
  value === undefined ? fallback : value;

export const getCurrentUser = (state: AppState): CurrentUser => getGeneral(state).current_user;
export const getUserFirstName = (state: AppState) => getCurrentUser(state).firstNameDisplay;
export const getUserLastName = (state: AppState) => getCurrentUser(state).lastNameDisplay;
/**
 * Falls back to "points" when customPoints or its name is absent; a name stored as null is passed
 * on as null.
 */
export const getCustomPointsName = (state: AppState) =>
  orDefault(getCurrentUser(state).customPoints?.name, 'points');
export const getCustomPointsUnit = (state: AppState) =>
  orDefault(getCurrentUser(state).customPoints?.unit, 'pts');
export const getOnboardingIncompleteValue = (state: AppState) =>
  getCurrentUser(state).onboardingIncomplete;
export const getCurrentUserCompanyId = (state: AppState) => getCurrentUser(state).companyId;
export const getCurrentUserCompanyName = (state: AppState) =>
  orDefault(getCurrentUser(state).companyName, null);
export const getCurrentUserPartnerName = (state: AppState) =>
  orDefault(getCurrentUser(state).partnerName, null);
export const getCurrentUserPartnerId = (state: AppState) => getCurrentUser(state).partnerId;
export const getCurrentUserId = (state: AppState) => orDefault(getCurrentUser(state).userId, null);
export const getCurrentUserRole = (state: AppState) => getCurrentUser(state).role;
export const getCurrentUserLanguage = (state: AppState) =>
  orDefault(getCurrentUser(state).language, 'en-CA');

/**
 * The element type admits undefined so that includes accepts the role of a user who has none; the
 * answer is then false.
 */
const EXTENDED_ROLES: (string | undefined)[] = [
  USER_ROLES.MODERATOR,
  USER_ROLES.ADMIN,
  USER_ROLES.PARTNER_ADMIN,
  USER_ROLES.DEVELOPER,
];
export const isUserRole = (state: AppState) => getCurrentUserRole(state) === USER_ROLES.USER;
export const isUserExtendedRole = (state: AppState) =>
  EXTENDED_ROLES.includes(getCurrentUserRole(state));
export const isFriendsAndFamilyEnabled = (state: AppState) =>
  Boolean(getCurrentUser(state).isFriendsAndFamilyEnabled);
export const isEnhancedPrivacyInformationEnabled = (state: AppState) =>
  Boolean(getCurrentUser(state).enhancedPrivacyInformationEnabled);
export const getBonusChallengesConfiguration = (state: AppState) =>
  getCurrentUser(state).bonusChallenges;
export const getShowTourConfiguration = (state: AppState) => getCurrentUser(state).showTour;
export const getIsHealthSurveyEnabled = (state: AppState) =>
  getCurrentUser(state).isHealthSurveyEnabled;
/** The local day of the registration; nothing when it isn't known. */
export const getUserDateRegistered = createSelector(
  (state: AppState) => getCurrentUser(state).dateRegistered,
  (seconds) => (seconds ? dayjs.unix(seconds).format(DATE_FORMATS.full) : undefined),
);
export const isSmartModeEnabled = (state: AppState) => getCurrentUser(state).isSmartModeEnabled;

export const getPreview = (state: AppState, editorKind: string) =>
  getGeneral(state).preview[editorKind];
export const isOnline = (state: AppState) => getGeneral(state).isOnline;
export const isWiderScreen = (state: AppState) => getGeneral(state).isWiderScreen;
export const getLastRatingRequestDate = (state: AppState) =>
  getGeneral(state).lastRatingRequestDate;
export const getInitTime = (state: AppState) => getGeneral(state).initTime;

// Inputs of memoised selectors that take (state, id, further arguments).
export const getFirstParam = <A>(first: A) => first;
/**
 * Hands an argument of the outer call on to a memoised selector: for (state, 7) it gives 7, and
 * the result is worked out anew when that value changes.
 */
export const getSecondParam = <B>(_first: unknown, second: B) => second;
export const getThirdParam = <C>(_first: unknown, _second: unknown, third: C) => third;
export const getFourthParam = <D>(_1: unknown, _2: unknown, _3: unknown, fourth: D) => fourth;

const LIMITED = 10;
/**
 * Unlimited, it returns the very list it was given; limited, it returns a new list on each call,
 * even if there are fewer than ten ids, so the limited form belongs inside a memoised selector.
 */
export const getIds = <I>(ids: I[], isLimited = false): I[] =>
  isLimited ? ids.slice(0, LIMITED) : ids;
/**
 * Keeps the order and the length of the ids: an id without an item leaves undefined in its place,
 * and a repeated id repeats its item. Callers that want only found items have to filter.
 */
export const getItems = <T>(
  items: Record<string, T>,
  ids: (string | number)[],
): (T | undefined)[] => ids.map((id) => items[id]);
