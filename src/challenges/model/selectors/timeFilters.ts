/*
 * Turns the filters of the core state into records with an `id` and a `label` that tabs and menus
 * can show. The selectors differ in the list they start from and in what they give when a default
 * is missing: null, a record with an empty label, or a fixed id.
 */
import { CHALLENGE_DURATION_REFERENCE } from '@/core/constants';
import { selectors as core } from '@/core';
import type { Filter } from '@/core/types';
import type { AppState } from '@/core/state';

import { DEFAULT_TIME_ID, TIME_FILTER_4_MONTHS } from '../constants';
import type { Id } from '../types';

import { remember } from './remember';

/**
 * A filter without a name gets an empty text, so a label is never undefined.
 */
const labelOf = (filter?: Filter): string => (filter?.displayName as string | undefined) ?? '';
const toTab = (filter: Filter) => ({
  id: filter.filterId,
  label: labelOf(filter),
  referenceName: filter.referenceName,
});

/**
 * Gives null without a default, unlike the selector below, so callers must check.
 */
export const getDefaultTimeFilter = remember(
  (state: AppState) => [core.getDefaultTimeFilter(state)],
  (filter) => (filter ? { ...filter, label: labelOf(filter), id: filter.filterId } : null),
);
/** Always a record, so that a screen can show its label. */
export const getDefaultActivitiesFilter = remember(
  (state: AppState) => [core.getDefaultActivitiesFilter(state)],
  (filter) => ({ ...filter, label: labelOf(filter), id: filter?.filterId }),
);
/**
 * Keeps the order of the core selector and leaves out the filter for a challenge's duration, which
 * getFormattedTimeFilters retains.
 */
export const getActivityLogTabs = remember(
  (state: AppState) => [core.getTimeFiltersSortedByDefault(state)],
  (filters) =>
    filters
      .map(toTab)
      .filter(({ referenceName }) => referenceName !== CHALLENGE_DURATION_REFERENCE),
);
export const getFormattedTimeFilters = remember(
  (state: AppState) => [core.getTimeFilters(state)],
  (filters) => filters.map(toTab),
);
export const getFormattedActivities = remember(
  (state: AppState) => [core.getActivitiesFiltersWithSubFilters(state)],
  (filters) => filters.map((filter) => ({ id: filter.filterId, label: labelOf(filter) })),
);
/**
 * Falls back on the fixed id when the list is missing or holds no such filter.
 */
export const getDefaultTimeFiltersId = (state: AppState): Id =>
  core
    .getTimeFiltersOriginal(state)
    ?.find(({ referenceName }) => referenceName === TIME_FILTER_4_MONTHS)?.filterId ??
  DEFAULT_TIME_ID;
