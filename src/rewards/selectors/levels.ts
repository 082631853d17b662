import { createSelector } from '@reduxjs/toolkit';

import { MAX_SLIDES_COUNT } from '@/core/constants';
import type { AppState } from '@/core/state';

import { ACHIEVEMENTS_STATUSES, LEVEL_BADGE_SLUGS } from '../constants';
import type { Achievement, CompanyLevel, Id } from '../types';

import { listOf } from './listOf';

export const getLevels = (state: AppState) => state.rewards.levels;

const NO_LEVELS: CompanyLevel[] = [];
export const getCompanyLevels = (state: AppState) => getLevels(state).companyLevels ?? NO_LEVELS;
/** Whether the programme goes without levels; they may also be on their way. */
export const isWithoutLevels = (state: AppState) => getLevels(state).companyLevels?.length === 0;
export const getLevelsFrequency = (state: AppState) => getLevels(state).frequency;

/** The levels that are still to reach, or the highest once all are; null without levels. */
export const getNotCompletedLevelsOrLast = createSelector(
  getCompanyLevels,
  (state: AppState) => Number(getLevels(state).scoreForPeriod ?? 0),
  (levels, points) => {
    if (!levels.length) return null;
    const left = levels.filter(({ score }) => Number(score) > points);
    return left.length ? left : levels.slice(-1);
  },
);

/** The level that the member works on, the highest when there is none above; null without levels. */
export const getNextCompanyLevel = createSelector(
  getCompanyLevels,
  (state: AppState) => getLevels(state).nextLevel,
  (levels, next) => {
    if (!levels.length) return null;
    return next ? levels.find(({ level }) => String(level) === String(next)) : levels.at(-1);
  },
);

const getState = (state: AppState) => state.rewards.achievements;
const getItems = (state: AppState) => getState(state).items;

/** A list of badges, or with the flag as many as a carousel shows. */
const badgesOf = (getIds: (state: AppState) => Id[], getRecords = getItems) =>
  createSelector(
    getRecords,
    getIds,
    (_state: AppState, isCarousel?: boolean) => isCarousel,
    (items, ids, isCarousel): Achievement[] =>
      listOf(items, isCarousel ? ids.slice(0, MAX_SLIDES_COUNT) : ids),
  );

export const getAchievements = badgesOf((state) => getState(state).ids);
export const getEarnedAchievements = badgesOf((state) => getState(state).earned);
export const getInProgressAchievements = badgesOf((state) => getState(state).inProgress);
export const getUpcomingAchievements = badgesOf(
  (state) => getState(state).upcoming.ids,
  (state) => getState(state).upcoming.items,
);
const getAll = (state: AppState) => getAchievements(state);

export const getAvailableAchievements = createSelector(getAll, (achievements) =>
  achievements.filter(({ badgeStatus }) => badgeStatus === ACHIEVEMENTS_STATUSES.available),
);
export const getAllRewardsAchievements = createSelector(getAll, (achievements) =>
  achievements.filter(({ externalRewardPoints }) => Boolean(Number(externalRewardPoints))),
);

/** By character codes, as the server sorts. */
const compare = (one = '', other = '') => (one < other ? -1 : Number(one > other));

/** Of several badges with one slug, the first. */
function oncePerSlug(achievements: Achievement[]): Achievement[] {
  const seen = new Set<string | undefined>();
  return achievements.filter(({ slug }) => !seen.has(slug) && seen.add(slug));
}

const LEVEL_SLUGS: (string | undefined)[] = Object.values(LEVEL_BADGE_SLUGS);

/** The badges that pay: those of the levels first, then the others by slug. */
export const getAllRewardsAcheivementsSorted = createSelector(
  getAllRewardsAchievements,
  (achievements) => {
    const sorted = [...achievements].sort((one, other) => compare(one.slug, other.slug));
    const levels = LEVEL_SLUGS.flatMap((slug) => sorted.find((one) => one.slug === slug) ?? []);
    return oncePerSlug([...levels, ...sorted]);
  },
);

/** The badges that pay, without those of the levels: what pays most comes first. */
export const getAllNotLevelAchievementsSorted = createSelector(
  getAllRewardsAchievements,
  (achievements) =>
    oncePerSlug(
      achievements
        .filter(({ slug }) => !LEVEL_SLUGS.includes(slug))
        .sort(
          (one, other) =>
            Number(other.externalRewardPoints) - Number(one.externalRewardPoints) ||
            compare(one.name, other.name),
        ),
    ),
);

export const getEarnedAchievementsCount = (state: AppState) => getState(state).earned.length;
export const getAchievementsCount = (state: AppState) => getState(state).ids.length;
export const getAchievement = (state: AppState, achievementId: Id): Achievement | undefined =>
  getItems(state)[achievementId];
export const getUpcomingAchievement = (
  state: AppState,
  achievementId: Id,
): Achievement | undefined => getState(state).upcoming.items[achievementId];
