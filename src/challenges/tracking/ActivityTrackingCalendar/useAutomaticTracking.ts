import { useEffect, useRef, useState } from 'react';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  actions,
  selectors,
  services,
  type ActivityToTrack,
  type ActivityUnit,
} from '@/challenges/model';

import { MINIMUM_QUANTITY_VALUE, readQuantity, withPoint } from '@/core/utils/quantity';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { isOverTracked } from '../warning';

const { addDays, today } = services.helper;

/** One entry that the calendar is opened with, in words: "walking", "steps", "9000", "today". */
export interface AutomaticEntry {
  type?: string;
  unit?: string;
  quantity?: string;
  date?: string;
}

const isSameText = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
/** The calendar has the day, and it has come. */
const isPastDay = (date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) && addDays(date, 0) === date && date <= today();

/** What the words mean; nothing when the member could not track it by hand either. */
function readEntry(words: Required<AutomaticEntry>, units: ActivityUnit[]) {
  const unit = units.find(
    ({ activityName, unitName }) =>
      isSameText(activityName, words.type) && isSameText(unitName, words.unit),
  );
  const date = words.date === 'today' ? today() : words.date;
  const isValid = readQuantity(words.quantity) >= MINIMUM_QUANTITY_VALUE && isPastDay(date);
  return unit && isValid ? { ...unit, date, quantity: withPoint(words.quantity) } : undefined;
}

/** Whether the week's logs hold the entry: the same words may open the calendar more than once. */
const isTracked =
  (entry: ActivityToTrack): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(actions.getActivityLogs());
    return selectors
      .getPreparedActivityLogsForWeekForAllUnits(getState())
      .some(
        (log) =>
          log.date === entry.date &&
          Number(log.quantity) === Number(entry.quantity) &&
          String(log.activityId) === String(entry.activityId) &&
          String(log.activityUnitId) === String(entry.activityUnitId),
      );
  };

/**
 * Tracks the entry that the calendar is opened with, once the catalogue is there. Answers whether it is
 * still finding out what to do with it.
 */
export function useAutomaticTracking(
  navigation: AppNavigation,
  { type, unit, quantity, date }: AutomaticEntry,
  track: (entry: ActivityToTrack) => void,
): boolean {
  const dispatch = useAppDispatch();
  const units = useAppSelector(selectors.getVisibleActivityUnits);
  const isStarted = useRef(false);
  const [isChecking, setChecking] = useState(false);

  const start = async () => {
    if (isStarted.current || !units.length || !type || !unit || !quantity || !date) return;
    isStarted.current = true;
    const entry = readEntry({ type, unit, quantity, date }, units);
    if (!entry) return;
    setChecking(true);
    const isKnown = await dispatch(isTracked(entry));
    setChecking(false);
    if (isKnown) return;
    if (!isOverTracked(entry.quantity, entry.unitPoints)) {
      track(entry);
      return;
    }
    const submitFunc = () => {
      tracker.logEvent('Activity_Overtracking_Confirm');
      track(entry);
    };
    const params = { submitFunc, quantity: entry.quantity, selectedActivity: entry };
    navigateFrom(navigation, ROUTES.overTrackingModal(), params);
  };
  const startNow = useEffectEvent(start);
  useEffect(() => void startNow(), [units]);
  return isChecking;
}
