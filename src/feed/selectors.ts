/*
 * Reads the `streams` part of the state for the screens. Plain functions pick one field and put a
 * fallback in its place when it is missing, while the option lists go through `createSelector`,
 * which keeps the same array until an input changes. The getters for one post build on `getFeed`,
 * so a post that is not in `items` gives undefined or the fallback instead of an error. The
 * request flags are made by `busy` and `unanswered` from the same action types that the requests
 * are named by.
 */
import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { busy, unanswered } from '@/core/requestFlags';
import type { AppState } from '@/core/state';
import type { Filter, Id } from '@/core/types';

import * as types from './actionTypes';
import { filtersByTimeAddedOptions, REFRESH_ALLOWED_DIFF } from './constants';
import { getFilterName } from './filterName';
import type {
  AudienceOption,
  FeedKind,
  OrderOption,
  ReactionSummary,
  StreamItem,
  UserReaction,
} from './types';

/**
 * Shared constants, because a new `[]` on each call would be a different value each time and would
 * redraw components that compare by reference. Nothing may push into them.
 */
const NO_IDS: Id[] = [];
const NO_FILTERS: Filter[] = [];
const NO_PEOPLE: UserReaction[] = [];

const getStreams = (state: AppState) => state.streams;

export const getAll = (state: AppState) => getStreams(state).items;
export const getFeed = (state: AppState, streamItemId: Id): StreamItem | undefined =>
  getAll(state)[streamItemId];
/** The ids of a feed's posts, in their order. */
export const getFeedsByTypeAndId = (state: AppState, entityType: FeedKind, entityId: Id): Id[] =>
  getStreams(state)[entityType]?.[entityId] ?? NO_IDS;

export const getRefreshTime = (state: AppState) => getStreams(state).refreshTime;
/**
 * The answer depends on the clock as well as the state, so it can change without any action. A
 * difference of exactly `REFRESH_ALLOWED_DIFF` still counts as too early.
 */
export const isRefreshAllowed = (state: AppState): boolean =>
  Date.now() - getRefreshTime(state) > REFRESH_ALLOWED_DIFF;

/** Why the platform refused a post's text or picture. */
export const getContentError = (state: AppState) =>
  core.getError(state, types.POST_STREAM.NAME) ?? core.getError(state, types.UPDATE_STREAM.NAME);

/**
 * The filter's own fields are spread first, so that `id` and `label` set here win over fields of
 * the same name.
 */
export const getStreamFiltersForSelect = createSelector(
  [core.getStreamFilters, core.getCurrentUser, core.isFernwise],
  (filters, user, isFernwise): AudienceOption[] =>
    (filters ?? NO_FILTERS).map((filter) => ({
      ...filter,
      id: filter.filterId,
      label: getFilterName(filter, user, isFernwise),
      headTitle: filter.displayName as string,
    })),
);

/** Whose posts the feeds show: the member's choice, or the company's usual one. */
export const getFilter = createSelector(
  [(state: AppState) => getStreams(state).filter, getStreamFiltersForSelect],
  (chosen, options): AudienceOption | undefined =>
    chosen || options.find(({ isDefault }) => isDefault) || options[0],
);
/**
 * Gives 0 when nothing is chosen and the list of options is empty, the one case in which
 * `getFilter` has no answer.
 */
export const getFilterId = (state: AppState): Id => getFilter(state)?.filterId ?? 0;

/**
 * The stored value may be 0 or null, and both fall back to the first option. A stored option whose
 * own `id` is 0 is still an object, so it is kept.
 */
export const getDisableStreamsWeights = (state: AppState): OrderOption =>
  getStreams(state).disableStreamsWeights || filtersByTimeAddedOptions[0]!;

/** Who may see a new post; where the member's own department is meant, its name stands behind. */
export const getShareWithFiltersForSelect = createSelector(
  [core.getShareWithFilters, core.getCurrentUser],
  (filters, user): AudienceOption[] =>
    (filters ?? NO_FILTERS).map((filter) => {
      // Without the fallback, `String` would turn a missing name into the word "undefined" or
      // "null".
      const displayName = String(filter.displayName ?? '');
      const name = getFilterName(filter, user);
      // A display name "My department" with the name "Sales" gives "My department (Sales)". When
      // both are the same, the name is shown once.
      const label = name === displayName ? displayName : `${displayName} (${name})`;
      return { ...filter, id: filter.filterId, label };
    }),
);

export const isLoadingStreams = busy(types.GET_STREAMS);
export const isLoadingMoreStreams = busy(types.GET_MORE_STREAMS);
export const isLoading = busy(types.GET_STREAMS, types.GET_MORE_STREAMS);
export const isPosting = busy(types.POST_STREAM);
export const isEditing = busy(types.UPDATE_STREAM);
export const isPostingOrEditing = busy(types.POST_STREAM, types.UPDATE_STREAM);
export const isStreamItemUnanswered = unanswered(types.GET_STREAM);
export const isLoadingStreamItem = busy(types.GET_STREAM);

export const getDailyMetrics = (state: AppState) => getStreams(state).dailyMetrics;
export const isLoadingDailyMetrics = busy(types.GET_DAILY_METRICS);

/**
 * Unlike the getters below it has no fallback: undefined means that the post or its reactions are
 * not there.
 */
export const getReactionsForStreamItem = (state: AppState, id: Id): ReactionSummary[] | undefined =>
  getFeed(state, id)?.reactions;
export const getReactionsCountForStreamItem = (state: AppState, id: Id) =>
  getFeed(state, id)?.reactionsCount ?? 0;
export const getUniqueReactionsCountForStreamItem = (state: AppState, id: Id) =>
  getFeed(state, id)?.reactionsUsersCount ?? 0;
export const getUserReactionsListForStreamItem = (state: AppState, id: Id) =>
  getFeed(state, id)?.userReactionList ?? NO_PEOPLE;
/**
 * A missing post, missing reactions and a slug nobody used all give 0. With `[{ slug: 'heart',
 * count: 3 }]`, "heart" gives 3 and "clap" gives 0.
 */
export const getCountForItemReactionSlug = (state: AppState, id: Id, slug: string): number =>
  getReactionsForStreamItem(state, id)?.find((reaction) => reaction.slug === slug)?.count ?? 0;
