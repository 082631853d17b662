/*
 * Reads the settings slice, the request flags and the health survey results for the settings
 * pages. Plain getters hand out parts of the slice, while memoised ones turn items kept by id into
 * ordered lists, from which the privacy rows and the look-up by slug are derived. The questions
 * about visibility go through isPrivacyVisible, which keeps an unknown area apart from a hidden
 * one. The score starts from the overall survey result, and its change from the first two entries
 * in the list of runs.
 */
import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import { selectors as onboarding } from '@/onboarding';

import { DATE_FORMATS, LIST_OPTION_TYPES } from '@/core/constants';
import { busy, errorOf, failed } from '@/core/requestFlags';
import {
  getCurrentUserLanguage,
  getError,
  isEnhancedPrivacyInformationEnabled,
} from '@/core/selectors';
import type { AppState } from '@/core/state';
import { fromNow } from '@/core/utils/fromNow';
import { convertToLocal } from '@/core/utils/parsers';
import { inSentence } from '@/i18n';

import * as types from './actionTypes';
import {
  HEALTH_SCORE_SLUGS,
  PRIVACY_ON_OFF_ICONS,
  PRIVACY_ON_OFF_TITLES,
  SCORE_STATUSES,
  STATE_KEYS,
} from './constants';
import type { Listed, UserPrivacySetting } from './types';

const getSettings = (state: AppState) => state.settings;

export const getNotificationSettingsItems = (state: AppState) =>
  getSettings(state).notificationSettings.items;
export const getNotificationSettingsIds = (state: AppState) =>
  getSettings(state).notificationSettings.ids;
export const getPrivacySettingsItems = (state: AppState) =>
  getSettings(state).privacySettings.items;
export const getPrivacySettingsIds = (state: AppState) => getSettings(state).privacySettings.ids;
export const getPrivacySettingsUserEmail = (state: AppState) =>
  getSettings(state).privacySettings.userEmail;
export const getCurrentUserPrivacySettingsItems = (state: AppState) =>
  getSettings(state).currentUserPrivacySettings.items;
export const getCurrentUserPrivacySettingsIds = (state: AppState) =>
  getSettings(state).currentUserPrivacySettings.ids;
export const getIsHiddenPrivacyInformation = (state: AppState) =>
  getSettings(state).isHiddenPrivacyInformationText;
export const getFeedbackMetadata = (state: AppState) => getSettings(state).feedback_metadata;
export const getUserPersonalSettings = (state: AppState) => getSettings(state).personalSettings;
export const getUserBiometricsData = (state: AppState) => getSettings(state).biometrics;
export const getUserBiometricsCustomComponent = (state: AppState) =>
  getSettings(state).biometricCustomComponent;
export const getUserPreferredHeightUnit = (state: AppState) =>
  getSettings(state).userPreferredHeightUnit;
export const getUserPreferredWeightUnit = (state: AppState) =>
  getSettings(state).userPreferredWeightUnit;
export const getUserPreferredWaistCircumferenceUnit = (state: AppState) =>
  getSettings(state).userPreferredWaistCircumferenceUnit;
export const getWaistInchesValue = (state: AppState) => getSettings(state).waistInchesValue;
export const getCompanyTasks = (state: AppState) => getSettings(state).company_tasks;
export const getCompanyFeatures = (state: AppState) => getSettings(state).company_features;

/**
 * The ids set the order and an id without an item is skipped: ids 3, 1, 2 with items for 1 and 3
 * give item 3, then item 1. An id listed twice gives its item twice.
 */
const inOrder = <T>({ items, ids }: Listed<T>): T[] =>
  ids.flatMap((id) => (items[id] ? [items[id]] : []));

/**
 * Memoised on the slice's own object, so the same array comes back until that object is replaced.
 * A reducer that changed it in place would leave the old list standing.
 */
export const getNotificationSettings = createSelector(
  (state: AppState) => getSettings(state).notificationSettings,
  inOrder,
);
/** The kinds of e-mails. */
export const getPrivacySettings = createSelector(
  (state: AppState) => getSettings(state).privacySettings,
  inOrder,
);
/**
 * The sections and the table by slug below both build on this list, so they are worked out again
 * only when it changes.
 */
export const getCurrentUserPrivacySettings = createSelector(
  (state: AppState) => getSettings(state).currentUserPrivacySettings,
  inOrder,
);

/**
 * ON stands for the hiding, not for being seen: a setting with `disabled` true gets the ON title
 * and icon, while isPrivacyVisible answers false for it.
 */
const toRow = ({ shortName, slug, disabled }: UserPrivacySetting) => {
  const state = disabled ? 'ON' : 'OFF';
  return {
    title: shortName,
    slug,
    rightTitle: PRIVACY_ON_OFF_TITLES[state],
    rightTitleIcon: PRIVACY_ON_OFF_ICONS[state],
    type: LIST_OPTION_TYPES.ACTION_BUTTON_WITH_ITEM,
  };
};

/** The list of privacy settings, a section for each group. */
export const getCurrentUserPrivacySettingsOptionsList = createSelector(
  getCurrentUserPrivacySettings,
  (settings) =>
    [...new Set(settings.map(({ group }) => group))].map((title) => ({
      title,
      data: settings.filter(({ group }) => group === title).map(toRow),
    })),
);

/** One table for all slugs, so that the notices of a page don't take each other's answers. */
const getPrivacyBySlug = createSelector(
  getCurrentUserPrivacySettings,
  (settings) => new Map([...settings].reverse().map((setting) => [setting.slug, setting])),
);
/**
 * Of two settings with the same slug the first in the list wins, because the table is filled from
 * the end and the earlier one is written last.
 */
export const getCurrentUserPrivacySettingsElement = (state: AppState, slug: string) =>
  getPrivacyBySlug(state).get(slug);

/** Whether others see the member in an area; nothing when the platform doesn't know the area. */
export function isPrivacyVisible(state: AppState, slug: string): boolean | undefined {
  const setting = getCurrentUserPrivacySettingsElement(state, slug);
  // A missing setting falls through `&&` as undefined and not as false, and the two functions
  // below depend on that difference.
  return setting && !setting.disabled;
}
/**
 * An area that isn't in the list counts as visible, so with an empty list this is true for any
 * slug.
 */
export const isPrivacyVisibleInEntity = (state: AppState, slug: string): boolean =>
  isPrivacyVisible(state, slug) ?? true;
/**
 * Also true while the list is empty, so it can't tell an unknown area from settings that haven't
 * been loaded.
 */
export const isPrivacyNotExisting = (state: AppState, slug: string): boolean =>
  isPrivacyVisible(state, slug) === undefined;

/** Whether the member has put a notice away. */
export const isHiddenPrivacyInformationText = (state: AppState, slug: string): boolean =>
  getIsHiddenPrivacyInformation(state).some((notice) => notice.slug === slug);
/**
 * Either reason is enough to leave the notice out: the member has put it away, or the feature is
 * off.
 */
export const isHiddenTextOrNotEnabled = (state: AppState, slug: string): boolean =>
  isHiddenPrivacyInformationText(state, slug) || !isEnhancedPrivacyInformationEnabled(state);

/**
 * False as well when the list has no such field.
 */
export const isDateOfBirthEnabled = (state: AppState): boolean =>
  getUserPersonalSettings(state).find(({ stateKey }) => stateKey === STATE_KEYS.dateOfBirth)
    ?.enabled ?? false;

export const isLoadingFeedbackMetadata = busy(types.SET_FEEDBACK_METADATA);
export const isLoadingFeedback = busy(types.POST_FEEDBACK);
export const isLoadingNotificationsAndEmailsSettings = busy(
  types.GET_NOTIFICATIONS_SETTINGS,
  types.GET_PRIVACY_SETTINGS,
);
export const hasNotificationsSettingsFailed = failed(types.GET_NOTIFICATIONS_SETTINGS);
export const hasEmailsSettingsFailed = failed(types.GET_PRIVACY_SETTINGS);
/**
 * Follows the saving of an e-mail setting; loading the list is covered by
 * isLoadingNotificationsAndEmailsSettings.
 */
export const isLoadingEmailsSettings = busy(types.SET_PRIVACY_SETTINGS);
export const isLoadingUserBiometrics = busy(types.GET_BIOMETRICS);
export const isLoadingPersonalSettings = busy(types.GET_PERSONAL_SETTINGS);
export const hasUserBiometricsFailed = failed(types.GET_BIOMETRICS);
export const hasPersonalSettingsFailed = failed(types.GET_PERSONAL_SETTINGS);
export const isSavingUserBiometrics = busy(types.SAVE_BIOMETRICS);
export const isSavingPersonalSettings = busy(types.SAVE_PERSONAL_SETTINGS);
export const isUpdatingAvatar = busy(types.UPDATE_USER_AVATAR);
export const isDeletingAvatar = busy(types.DELETE_USER_AVATAR);
export const isLoadingCompanyTasks = busy(types.GET_COMPANY_TASKS);
/**
 * Watches the save as well as the load, unlike the biometrics and personal settings, which have a
 * separate selector for each.
 */
export const isLoadingCurrentUserPrivacySettings = busy(
  types.GET_CURRENT_USER_PRIVACY_SETTINGS,
  types.SET_CURRENT_USER_PRIVACY_SETTINGS,
);
export const isLoadingSendFeedbackOnHealthScore = busy(types.SEND_HEALTH_SCORE_FEEDBACK);

export const getFeedbackError = errorOf(types.SET_FEEDBACK_METADATA);
export const isSettingEmailsError = (state: AppState): boolean =>
  Boolean(getError(state, types.SET_PRIVACY_SETTINGS.NAME));

// The wellbeing score, out of the member's runs of the health survey.

const { getCurrentHealthSurveyResultBySlug, getHealthSurveyStatusHra } = onboarding;

/**
 * Undefined without an overall result, so the readers below each bring their own fallback.
 */
export const getProgress = (state: AppState) =>
  getCurrentHealthSurveyResultBySlug(state, HEALTH_SCORE_SLUGS.overall);
/**
 * Any empty outcome of the conversion becomes the number 0, so the result is never undefined.
 */
export const getScore = (state: AppState): string | number =>
  convertToLocal(getProgress(state)?.score, getCurrentUserLanguage(state)) || 0;
export function getScoreDescription(state: AppState): string {
  const description = getProgress(state)?.description ?? '';
  // The first character is kept out of inSentence, so nothing done to the rest can undo the
  // capital.
  return description.charAt(0).toUpperCase() + inSentence(description.slice(1));
}
export const getHealthSurveyStatebySlug = (state: AppState, slug: string) =>
  getCurrentHealthSurveyResultBySlug(state, slug)?.state;

const getScoredAt = (state: AppState) => {
  const created = getProgress(state)?.created;
  // `created` counts seconds, not milliseconds: 86400 is one day after the epoch. A value of 0 is
  // taken as no date.
  return created ? dayjs.unix(created) : undefined;
};
export const getUpdatedDate = (state: AppState): string =>
  getScoredAt(state)?.format(DATE_FORMATS.monthFullDayShortYearFull) ?? '';
export function getUpdatedFromNowTime(state: AppState): string {
  const scoredAt = getScoredAt(state);
  return scoredAt ? fromNow(scoredAt) : '';
}

/**
 * True for more than two runs as well; a missing list counts as none.
 */
export const isTwoHealthResults = (state: AppState): boolean =>
  (getHealthSurveyStatusHra(state)?.length ?? 0) > 1;
/** By how much the newest score differs from the one before, as text; 0 without two scores. */
export function deltaScore(state: AppState): string | 0 {
  // Relies on the list having the newest run first. Scores of 74.5 and then 72 give "2.5", and 70
  // after 72 gives "-2.0". Equal scores give the text "0.0", which is truthy, unlike the 0 for a
  // missing run.
  const [newest, previous] = getHealthSurveyStatusHra(state) ?? [];
  return newest && previous ? (newest.score - previous.score).toFixed(1) : 0;
}
export function getStatus(state: AppState): keyof typeof SCORE_STATUSES {
  // Back to a number, so that "0.0" and 0 both end as `nan`. The rounding has been done by then: a
  // rise of 0.04 is "0.0" and counts as no change.
  const delta = Number(deltaScore(state));
  if (delta < 0) return SCORE_STATUSES.dec.id;
  return delta > 0 ? SCORE_STATUSES.inc.id : SCORE_STATUSES.nan.id;
}
export const showStatus = (state: AppState): boolean => getStatus(state) !== SCORE_STATUSES.nan.id;
/**
 * Only a rise needs a sign added, as a fall brings its minus along: "+2.5" but "-2.0". Without a
 * change the text is empty.
 */
export function updatedPercentage(state: AppState): string {
  if (!showStatus(state)) return '';
  return `${getStatus(state) === SCORE_STATUSES.inc.id ? '+' : ''}${deltaScore(state)}`;
}
/**
 * Looks at the first run alone; an older completed one doesn't count.
 */
export const isHealthSurveyCompleted = (state: AppState): boolean =>
  getHealthSurveyStatusHra(state)?.[0]?.status === 'completed';
