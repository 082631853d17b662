import { createSelector } from '@reduxjs/toolkit';

import { isLoading } from '@/core/selectors';
import type { AppState } from '@/core/state';

import { GET_RESOURCE_LINKS } from './actionTypes';
import { DASHBOARD_RESOURCES_COUNT } from './constants';

export const getResourceLinks = createSelector(
  (state: AppState) => state.resources.items,
  (state: AppState) => state.resources.ids,
  (items, ids) => ids.map((id) => items[id]!),
);

/** Those on the home tab. */
export const getDashboardResourceLinks = createSelector(getResourceLinks, (links) =>
  links.slice(0, DASHBOARD_RESOURCES_COUNT),
);

export const getResourceLinksCount = (state: AppState) => state.resources.numResources;

export const isLoadingResourceLinks = (state: AppState): boolean =>
  Boolean(isLoading(state, GET_RESOURCE_LINKS.NAME));
