/*
 * Reads earn partners, their categories and the member's partner settings from the store.
 * getEarnPartners joins the records with their order, and the searches, tabs and groups below are
 * cut from that one list. Those built with createSelector remember their result, so the same state
 * gives the same array. getPartnersForCategory sits on top and chooses which of them the list
 * shows.
 */
import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';
import { t } from '@/i18n';

import {
  EARN_PARTNERS_IS_ENABLED,
  EARN_PARTNERS_STATUS_TYPES,
  EARN_PARTNERS_TABS,
  MAX_EARN_PARTNERS_REWARDS_DETAILS_COUNT,
} from '../constants';
import type { EarnPartner, EarnPartnerTab, Id } from '../types';

import { listOf } from './listOf';

/**
 * The user's record does not promise text here; anything else reads as empty.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export const isEarnPartnersEnabled = (state: AppState): boolean =>
  EARN_PARTNERS_IS_ENABLED && Boolean(core.getCurrentUser(state).isEarnParnersEnabled);
export const getEarnPartnersDescription = (state: AppState) =>
  textOf(core.getCurrentUser(state).earnPartnersDescription);
export const getEarnPartnersProgramName = (state: AppState) =>
  textOf(core.getCurrentUser(state).earnPartnersName);

export const getEarnPartners = createSelector(
  (state: AppState) => state.rewards.earnPartners.items,
  (state: AppState) => state.rewards.earnPartners.ids,
  listOf<EarnPartner>,
);
/**
 * Looks among the records and not the listed ids, so it also finds a partner that was loaded
 * alone.
 */
export const getEarnPartner = (state: AppState, partnerId: Id): EarnPartner | undefined =>
  state.rewards.earnPartners.items[partnerId];

/**
 * The carousel below cuts this list after the second partner and puts all the rest into the second
 * slide, so its pairs hold only up to a limit of four. Three partners give slides of two and one.
 */
export const getEarnPartnersByCount = createSelector(getEarnPartners, (partners) =>
  partners.slice(0, MAX_EARN_PARTNERS_REWARDS_DETAILS_COUNT),
);
/** The first partners in pairs, one for each slide. */
export const getEarnPartnersCarouselArray = createSelector(getEarnPartnersByCount, (partners) =>
  [partners.slice(0, 2), partners.slice(2)].filter((pair) => pair.length),
);

export const getEarnPartnerCategories = (state: AppState) => state.rewards.earnPartnersCategories;
export const getEarnPartnerCategoryIDs = createSelector(getEarnPartners, (partners) => [
  ...new Set(partners.map(({ categoryId }) => categoryId)),
]);

/**
 * An id may be a number in one record and text in another: 7 and '7' are the same. Two missing ids
 * are, too.
 */
const isSameId = (one?: Id, other?: Id) => String(one) === String(other);

/** The categories that have partners. */
export const filteredCategories = createSelector(
  getEarnPartnerCategories,
  getEarnPartnerCategoryIDs,
  (categories, ids) => categories.filter(({ id }) => ids.some((one) => isSameId(one, id))),
);
/**
 * The language is an input though the function takes no argument for it: a change of language
 * makes the labels from t() be built again. The sort works on the new array from map, so the
 * categories in the store keep their order.
 */
export const getCategoriesTabs = createSelector(
  filteredCategories,
  core.getCurrentUserLanguage,
  (categories): EarnPartnerTab[] =>
    categories
      .map(({ id, order, name }) => {
        return { id, order, label: name, emptyMessage: t('noPartnersInCategory') };
      })
      .sort((one, other) => one.order - other.order),
);

/**
 * Typed as unknown so that a partner's status can be looked up whatever it is, even missing.
 */
const STATUSES: unknown[] = Object.values(EARN_PARTNERS_STATUS_TYPES);

/** The partners with whom the member's account is linked, is about to be, or failed to be. */
export const getPartnersWithLinkStatus = createSelector(getEarnPartners, (partners) =>
  partners.filter(({ status }) => STATUSES.includes(status)),
);

/**
 * Hands on the id alone, so a new tab object with the same id does not cause another filtering.
 */
const getTab = (_state: AppState, tab: EarnPartnerTab) => tab.id;
const getText = (_state: AppState, _tab: EarnPartnerTab, text: string) => text;

export const getPartnersBySearch = createSelector(getEarnPartners, getText, (partners, text) => {
  const wanted = text.toLowerCase();
  return partners.filter(({ name = '' }) => name.toLowerCase().includes(wanted));
});
export const getPartnersByTab = createSelector(getEarnPartners, getTab, (partners, id) =>
  partners.filter(({ categoryId }) => isSameId(categoryId, id)),
);

/** What the list shows: a search looks through all partners, whatever tab is open. */
export function getPartnersForCategory(state: AppState, tab: EarnPartnerTab, text = '') {
  // The order counts: text goes before any tab, and the two special tabs go before the comparison
  // by category, where their ids would be taken for a category's.
  if (text) return getPartnersBySearch(state, tab, text);
  if (tab.id === EARN_PARTNERS_TABS.linkedTabId) return getPartnersWithLinkStatus(state);
  if (tab.id === EARN_PARTNERS_TABS.allTabId) return getEarnPartners(state);
  return getPartnersByTab(state, tab);
}
