/*
 * Joins the activity catalogue in the state, which keeps categories, activities and units under
 * their ids, with the details of single challenges. The first half shapes the catalogue itself for
 * tabs, filters and the creation of a challenge. The second half goes from a challenge's id to its
 * details, from these to units, and on to the category, colour and icon that represent it. Ids
 * that the catalogue doesn't know are mostly skipped, so a list may come out shorter than the ids
 * that led to it.
 */
import { ICON_CATEGORIES } from '@/core/constants';
import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';

import { UNIT_TYPES } from '../constants';
import { toNumber } from '../numbers';
import * as rules from '../rules';
import type {
  ActivityCategory,
  ActivityUnit,
  ActivityUnitDetail,
  CatalogueActivity,
  Id,
} from '../types';

import { getChallenge } from './records';
import { remember } from './remember';

type ById<T> = Record<string, T>;

export const getActivityCategories = (state: AppState) => state.challenges.activities.categories;
export const getActivityCategory = (state: AppState, id: Id): ActivityCategory | undefined =>
  getActivityCategories(state)[id];
export const getActivities = (state: AppState) => state.challenges.activities.activities;
export const getActivityUnits = (state: AppState) => state.challenges.activities.activityUnits;
export const getUnitSingularById = (state: AppState, id: Id): string | undefined =>
  getActivityUnits(state)[id]?.unitSingular;

/** The units that a challenge's detail names: one unit, or those of a whole category. */
export function reviseActivityUnitDetails(
  detail: ActivityUnitDetail,
  categories: ById<ActivityCategory>,
  activities: ById<CatalogueActivity>,
  units?: ById<ActivityUnit>,
  withHidden = false,
  forLog = false,
): ActivityUnit[] {
  // A detail of the category type is expanded from category to activities to unit ids; for other
  // types `unit_id` is already the unit. A category with two shown activities of two units each
  // thus gives up to four units, in catalogue order.
  const ids =
    detail.unit_type === UNIT_TYPES.category
      ? (categories[detail.unit_id]?.activities ?? []).flatMap((id) => {
          const activity = activities[id];
          // With `forLog` the log flag alone decides and `withHidden` has no effect. Otherwise an
          // activity needs `visible` to be exactly 1, unless hidden ones are asked for.
          const isShown = forLog ? activity?.visible_in_log : activity?.visible === 1 || withHidden;
          return (isShown && activity?.activityUnits) || [];
        })
      : [detail.unit_id];
  // An id without a unit adds nothing, and without `units` the result is empty.
  return ids.flatMap((id) => units?.[id] ?? []);
}

/**
 * Where two categories share a slug, the later one takes the key, whereas
 * `getUniqueActivitiesCategories` keeps the earlier one.
 */
export const getActivityCategoriesKeyedBySlug = remember(
  (state: AppState) => [getActivityCategories(state)],
  (categories): Record<string, ActivityCategory | undefined> =>
    Object.fromEntries(Object.values(categories).map((one) => [one.activityCategorySlug, one])),
);
export const getUniqueActivitiesCategories = remember(
  (state: AppState) => [getActivityCategories(state)],
  (categories) => {
    const slugs = Object.values(categories).map((one) => one.activityCategorySlug);
    // A category stays only if its slug is found first at its own position: for the slugs a, b, a
    // the third is dropped.
    return Object.values(categories).filter((_, at) => slugs.indexOf(slugs[at]!) === at);
  },
);
export const getVisibleActivityUnits = remember(
  (state: AppState) => [getActivityUnits(state)],
  (units) => Object.values(units).filter(({ visible }) => visible === undefined || visible),
);
export const getActivityUnitsForChallengeCreation = remember(
  (state: AppState) => [getActivityUnits(state)],
  (units) => Object.values(units).filter((unit) => unit.visible_in_challenge_creation),
);
/**
 * Units refer to their category by its display name here, not by its id, so the tab's label is
 * what gets compared. A category without a visible unit gets no tab.
 */
export const getActivityCategoryTabs = remember(
  (state: AppState) => [getActivityCategories(state), getVisibleActivityUnits(state)],
  (categories, units) =>
    Object.values(categories)
      .map((one) => ({ id: one.activityCategoryId, label: one.activityCategoryDisplayName }))
      .filter(({ label }) => units.some(({ activityCategory }) => activityCategory === label)),
);

/** The activities that describe a category in the creation of a challenge. */
const MOST_NAMES = 5;

export const getActivityCategoriesForCreateChallenge = remember(
  (state: AppState) => [getActivityCategories(state), getActivities(state)],
  (categories, activities) =>
    Object.values(categories).flatMap((category) => {
      const own = category.activities.flatMap((id) => activities[id] ?? []);
      // One activity open to creation is enough to keep the category. The names below are then
      // taken from the first five of all its activities, whatever their own flags say.
      if (!own.some((activity) => activity.visible_in_challenge_creation)) return [];
      const names = own.slice(0, MOST_NAMES).map(({ activityName }) => activityName);
      const { iconName, bgr } = rules.getCategoryIcon(category.activityCategorySlug);
      return {
        ...category,
        id: category.activityCategoryId,
        name: category.activityCategoryDisplayName,
        description: `${names.join(', ')}, etc`,
        leftIcon: iconName,
        leftIconColor: bgr,
      };
    }),
);

/**
 * The options that tell the unit selectors below apart. Leaving one out turns it off.
 */
interface UnitsChoice {
  /** Leaves out what only connected devices track. */
  byHand?: boolean;
  forLog?: boolean;
  withHidden?: boolean;
  /**
   * Runs last, on the units themselves; any truthy answer keeps the unit.
   */
  isKept?: (unit: ActivityUnit) => unknown;
}

/** The units that count for a challenge, in the order of its details. */
const unitsOf = ({ byHand, forLog, withHidden, isKept }: UnitsChoice) =>
  remember(
    (state: AppState, id: Id) => [
      getChallenge(state, id)?.activityUnitDetails,
      getActivityCategories(state),
      getActivities(state),
      getActivityUnits(state),
    ],
    (details = [], ...catalogue) => {
      // The flag is compared as text, so only the string '0' leaves a detail out; a detail without
      // the flag stays.
      const used = byHand ? details.filter((one) => one.show_in_tracker !== '0') : details;
      // `catalogue` holds categories, activities and units in the order of the inputs above, which
      // must match the parameters of `reviseActivityUnitDetails`. A unit that two details lead to
      // appears twice.
      const units = used.flatMap((detail) =>
        reviseActivityUnitDetails(detail, ...catalogue, withHidden, forLog),
      );
      return isKept ? units.filter(isKept) : units;
    },
  );

export const getUnitsForActivityCategory = unitsOf({ byHand: true });
/**
 * `forLog` filters the activities of a category, while `getVisibleInLogUnitsForCategoryWithName`
 * checks the flag on the units, so the two can differ.
 */
export const getVisibleInLogUnitsForActivityCategory = unitsOf({ byHand: true, forLog: true });
export const getAllUnitsForActivityCategory = unitsOf({});
export const getUnitsForActivityCategoryAll = unitsOf({ withHidden: true });
export const getUnitsForActivityCategoryWithName = unitsOf({
  withHidden: true,
  isKept: ({ activityName }) => activityName,
});
export const getVisibleInChallengeCreationForCategoryWithName = unitsOf({
  withHidden: true,
  isKept: (unit) => unit.activityName && unit.visible_in_challenge_creation,
});
export const getVisibleInLogUnitsForCategoryWithName = unitsOf({
  withHidden: true,
  isKept: (unit) => unit.activityName && unit.visible_in_log,
});
export const getUnitsForActivityCategoryLimited = remember(
  (state: AppState, id: Id, limit: number) => [
    getUnitsForActivityCategoryWithName(state, id),
    limit,
  ],
  (units, limit) => units.slice(0, limit),
);

const getFirstDetail = (state: AppState, id: Id) =>
  getChallenge(state, id)?.activityUnitDetails?.[0];

/** The id of the first activity, despite the name; 0 for a challenge that counts a category. */
export const getChallengeCategoryId = (state: AppState, id: Id): number =>
  toNumber(getFirstDetail(state, id)?.activity_id);
export const getChallengeCategoryName = (state: AppState, id: Id): string =>
  String(getFirstDetail(state, id)?.activityCategory ?? '');
export function getChallengeCategorySlug(state: AppState, id: Id): string | undefined {
  // The id 0 stands for no single activity, and then the category's name in lower case serves as
  // the slug. An activity id that the catalogue lacks gives undefined, without falling back to the
  // name.
  const activityId = getChallengeCategoryId(state, id);
  return activityId
    ? getActivities(state)[activityId]?.activityCategorySlug
    : getChallengeCategoryName(state, id).toLowerCase();
}
export const getCategoryColor = (state: AppState, id: Id) =>
  rules.getCategoryIcon(getChallengeCategorySlug(state, id)).bgr;

/** A picture of its own, which the insurer's edition doesn't show, or the sign of its kind. */
export const getHeaderIcon = remember(
  (state: AppState, id: Id) => [
    core.isFernwise(state) ? undefined : getChallenge(state, id)?.challengeIconURL,
    Boolean(getChallenge(state, id)?.isSolo),
    getCategoryColor(state, id),
  ],
  (iconUrl, isPersonal, color) => {
    // The order matters: a picture wins over both signs, and only a personal challenge takes on
    // the colour of its category.
    if (iconUrl) return { iconUrl };
    if (!isPersonal) return ICON_CATEGORIES.challenge!;
    // Spread into a new object, so the shared entry in `ICON_CATEGORIES` keeps its own icon
    // colour.
    return { ...ICON_CATEGORIES.goal!, icon: color! };
  },
);

export const getEligableActivities = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge) => rules.getEligableActivities(challenge),
);
export const getActivitiesToDisplay = remember(
  (state: AppState, id: Id) => [getEligableActivities(state, id)],
  (eligible) => rules.getActivitiesToDisplay(undefined, eligible),
);
