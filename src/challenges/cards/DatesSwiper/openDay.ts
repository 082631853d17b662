import { DATE_FORMATS, TOAST_TYPES } from '@/core/constants';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import type { AppState, AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  constants,
  selectors,
  services,
  type ActivityUnit,
  type DayProgressCell,
  type Id,
} from '@/challenges/model';
import type { ActivityTrackingModalProps, TrackActivitiesListProps } from '@/challenges/tracking';
import { t } from '@/i18n';

/** How a row of day tiles was asked to behave. */
export interface TilesContext {
  challengeId: Id;
  navigation: AppNavigation;
  isCurrentWeek?: boolean;
  isWeekProgress?: boolean;
  isHomeCarousel?: boolean;
}

const { ACTIVITIES_SEARCH_KEYS, UNIT_TYPES } = constants;
const { helper: rules } = services;

const tell = (message: string) =>
  addToast(TOAST_TYPES.INFO, undefined, message, t('track_an_activity'));

/** Why a day can't be tracked. */
function showErrorMessage({ afterDeadline, beforeStartDate }: DayProgressCell): string {
  if (afterDeadline) return t('cannotTrackAfterDeadline');
  return t(beforeStartDate ? 'cannotTrackPrior' : 'cannotTrackFuture');
}

/** Whether something is tracked by hand that the catalogue doesn't know, or doesn't know yet. */
function isCatalogueIncomplete(state: AppState, challengeId: Id): boolean {
  const categories = selectors.getActivityCategories(state);
  const units = selectors.getActivityUnits(state);
  const details = selectors.getChallenge(state, challengeId)?.activityUnitDetails ?? [];
  return details.some(({ show_in_tracker, unit_type, unit_id }) => {
    const known = unit_type === UNIT_TYPES.category ? categories : units;
    return show_in_tracker !== '0' && !(unit_id in known);
  });
}

function openDialog(activity: ActivityUnit, cell: DayProgressCell, isDoubleTap: boolean) {
  return ({ navigation, challengeId, isHomeCarousel }: TilesContext) => {
    const params: ActivityTrackingModalProps = {
      activity: { ...activity, date: cell.date },
      fromSingleActivityGoal: true,
      isDoubleTap,
      challengeId,
      progress: cell,
      isHomeCarousel,
    };
    navigateFrom(navigation, ROUTES.activityTrackingModal(), { ...params });
  };
}

function openList(activities: ActivityUnit[], { date }: DayProgressCell, isDoubleTap: boolean) {
  return ({ navigation, challengeId, isHomeCarousel, isWeekProgress }: TilesContext) => {
    const day = rules.formatDay(date, DATE_FORMATS.monthFullDay);
    const params: TrackActivitiesListProps = {
      title: t('tracking_for_date', { date: day }),
      challengeId,
      activities,
      fromSingleActivityGoal: true,
      pendingActivities: [],
      selectedDate: date,
      customizePost: isDoubleTap,
      searchKey: [...ACTIVITIES_SEARCH_KEYS],
      isFocusedInput: true,
      isHomeCarousel,
    };
    const route = ROUTES.activityTrackingList();
    navigateFrom(navigation, route, { ...params, isProgressTab: isWeekProgress });
  };
}

/** Opens the tracking of a day, or tells why there is none. */
export const openDay =
  (cell: DayProgressCell, isDoubleTap: boolean, context: TilesContext): AppThunk =>
  (dispatch, getState) => {
    const { challengeId, isCurrentWeek = false, isHomeCarousel } = context;
    if (!cell.enable) {
      dispatch(tell(showErrorMessage(cell)));
      return;
    }
    const state = getState();
    const activities = selectors.getUnitsForActivityCategory(state, challengeId);
    if (!activities.length && isCatalogueIncomplete(state, challengeId)) {
      dispatch(tell(t('dangerToastMessage')));
      return;
    }
    if (isHomeCarousel) tracker.logEvent('ActivityTile_TrackDay_Click');
    const [first, ...others] = activities;
    if (!first) {
      const error = 'only_automatic_activities';
      tracker.logEvent('track_activity', { isDoubleTap, id: challengeId, error });
      const isPersonal = rules.isPersonal(selectors.getChallenge(state, challengeId));
      const kind = rules.getKindInSentence(isPersonal ? 'goal' : 'challenge');
      const values = { goal_or_competition: kind };
      dispatch(tell(t('only_automatic_activities_with_device', values)));
      return;
    }
    tracker.logEvent('track_activity', { isDoubleTap, id: challengeId, isCurrentWeek });
    if (!others.length) openDialog(first, cell, isDoubleTap)(context);
    else {
      tracker.logEvent('track_activity', { isDoubleTap });
      openList(activities, cell, isDoubleTap)(context);
    }
  };
