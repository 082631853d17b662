import { createSelector } from '@reduxjs/toolkit';

import { busy } from '@/core/requestFlags';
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

export const isLoadingResourceLinks = busy(GET_RESOURCE_LINKS);
