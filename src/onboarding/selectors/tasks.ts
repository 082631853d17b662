/*
 * Turns the task groups in the onboarding state into what the screens show. The raw record, keyed
 * by slug and possibly holding null groups, goes through getScreensFormatted, which drops the
 * nulls and adds texts and rewards. The array, the list without notifications, the unfinished
 * groups and the percentage follow from it in a chain, and the lookups of a single group read the
 * same record. The chain is memoized, so a step recomputes when the one before it yields a new
 * reference.
 */
import { createSelector } from '@reduxjs/toolkit';

import { busy } from '@/core/requestFlags';
import { isFernwise } from '@/core/selectors';
import type { AppState } from '@/core/state';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { constants, selectors as rewards, type Achievement } from '@/rewards';

import * as types from '../actionTypes';
import {
  APPS_AND_DEVICES,
  FLOW_STEPS,
  FWP_ITEMS,
  HEALTH_SURVEY,
  PERSONALIZE,
  SAMPLE_TASK,
} from '../constants';
import type { UserTask, UserTaskGroup, UserTaskGroups } from '../types';

export const isShowingOnboarding = (state: AppState) => state.onboarding.isShowingOnboarding;
export const areTasksShown = (state: AppState) => state.onboarding.areTasksShown;
/** In milliseconds; `name` is one of `FIREBASE_NAMES`. */
export const getStartTime = (state: AppState, name: string): number | undefined =>
  state.onboarding.startTime[name];
export const isLoadingTasks = busy(types.GET_USER_TASKS);
export const isSettingUserTaskComplete = busy(types.SET_USER_TASK_COMPLETE);

/** The groups as the platform tells of them. */
export const getScreens = (state: AppState): UserTaskGroups | undefined => state.onboarding.screens;

/** A group's tasks that are still open. */
export const tasksOf = (group?: UserTaskGroup | null): UserTask[] =>
  (group?.tasks ?? []).filter((task) => task !== null);

/** What the insurer pays for something, by the achievement that stands for it. */
const rewardOf = (achievements: Achievement[], slug: string) => {
  // An achievement that is not in the list gives undefined for the name and the points and false
  // for isEarned, so callers need no check of their own. Points of null become undefined as well.
  const achievement = achievements.find((one) => one.slug === slug);
  return {
    externalRewardName: achievement?.externalRewardName,
    externalRewardPoints: achievement?.externalRewardPoints ?? undefined,
    isEarned: achievement?.badgeStatus === constants.ACHIEVEMENTS_STATUSES.earned,
  };
};

const REWARDED: Record<string, string> = {
  [APPS_AND_DEVICES]: FWP_ITEMS.apps_devices,
  [PERSONALIZE]: FWP_ITEMS.personalize,
  [HEALTH_SURVEY]: FWP_ITEMS.health_survey,
};

/**
 * One shared object, so that a change of achievements before the groups arrive still yields the
 * same reference and the selectors behind it keep their results.
 */
const NO_GROUPS: Record<string, UserTaskGroup> = {};

/** The groups by their slugs, in the order of the walk, as the screens show them. */
export const getScreensFormatted = createSelector(
  [getScreens, (state: AppState) => rewards.getAllRewardsAchievements(state), isFernwise],
  (groups, achievements, isRewarded): Record<string, UserTaskGroup> => {
    if (!groups) return NO_GROUPS;
    const format = (slug: string, group: UserTaskGroup): UserTaskGroup => {
      if (slug === SAMPLE_TASK) {
        return { ...group, description: t('onboarding.breath_sample_task') };
      }
      // False when isFernwise is, and undefined for a slug that REWARDED lacks; either way the
      // group passes through as the same object. Otherwise the reward fields come last in the
      // spread and win over the group's fields of the same name, even when undefined.
      const item = isRewarded && REWARDED[slug];
      return item ? { ...group, ...rewardOf(achievements, item) } : group;
    };
    // Null groups must go before the array is made: isNotAboutNotifications destructures
    // group_slug, which would throw on null.
    const entries = Object.entries(groups).filter(
      (entry): entry is [string, UserTaskGroup] => entry[1] !== null,
    );
    return Object.fromEntries(entries.map(([slug, group]) => [slug, format(slug, group)]));
  },
);
export const getScreensArray = createSelector(getScreensFormatted, (groups) =>
  Object.values(groups),
);

const isNotAboutNotifications = ({ group_slug: slug }: UserTaskGroup) =>
  slug !== FLOW_STEPS.notifications;

export const getScreensArrayForTasksList = createSelector(getScreensArray, (groups) =>
  groups.filter(isNotAboutNotifications),
);
/** Only iOS has a step of its own for notifications. */
export const getScreensArrayForOnboardingWelcome = (state: AppState) =>
  Platform.OS === 'ios' ? getScreensArray(state) : getScreensArrayForTasksList(state);

/**
 * A group counts as finished when its tasks are all null or its list is missing. With four groups
 * and one still open, getPercentageCompleted gets 4 and 1 and gives 75.
 */
export const getUnfinishedTasks = createSelector(getScreensArrayForTasksList, (groups) =>
  groups.filter((group) => tasksOf(group).length > 0),
);
export const getUnfinishedTasksForFirebase = createSelector(getUnfinishedTasks, (groups) =>
  groups.map(({ group_slug: slug }) => slug).join(','),
);
/** How many of a hundred groups are finished; no number without groups. */
export const getPercentageCompleted = createSelector(
  [getScreensArrayForTasksList, getUnfinishedTasks],
  ({ length: all }, { length: open }) => Math.round(((all - open) / all) * 100),
);

/**
 * The record's type promises a group for any slug; the return type here puts back the undefined
 * that a missing or null group gives.
 */
const groupOf =
  (slug: string) =>
  (state: AppState): UserTaskGroup | undefined =>
    getScreensFormatted(state)[slug];

export const getHealthSurveyFromScreens = groupOf(HEALTH_SURVEY);
export const getAppsDevicesFromScreens = groupOf(APPS_AND_DEVICES);
export const getPersonalizeFromScreens = groupOf(PERSONALIZE);
export const getSampleTaskFromScreens = groupOf(SAMPLE_TASK);
/** Whether there is such a group, finished or not. */
export const hasHealthSurveyCard = (state: AppState) => Boolean(getHealthSurveyFromScreens(state));
export const hasAppsDevicesTask = (state: AppState) => Boolean(getAppsDevicesFromScreens(state));
export const getAppsDevicesPoints = (state: AppState) =>
  getAppsDevicesFromScreens(state)?.points ?? 0;
/**
 * A finished task is null in the list and tasksOf filters it out, so the task is found only while
 * it is open.
 */
export const getSpecificSampleTaskFromScreens = (state: AppState, slug: string) =>
  tasksOf(getSampleTaskFromScreens(state)).find((task) => task.task_slug === slug);

/** What the insurer pays for a first goal. */
export const getSetGoalsAdditionals = createSelector(
  (state: AppState) => rewards.getAllRewardsAchievements(state),
  (achievements) => rewardOf(achievements, FWP_ITEMS.join_goal),
);
