/*
 * Holds the state of a form that tracks one activity on several days. The entries become checkbox
 * rows for display, and an edit turns all rows back into entries, so rows are never changed in
 * place. Submitting takes the filled rows, stops at a quantity below the minimum, asks first when
 * a row calls for a warning, and then hands the activities to the shared sending hook. Closing
 * asks first as well while an unsent quantity would be lost.
 */
import { useMemo, useState } from 'react';

import { withLogic } from '@/core/logic';
import { TOAST_TYPES } from '@/core/constants';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { ActivityToTrack, DateText } from '@/challenges/model';
import { closeScreen } from '@/core/closeScreen';
import { MINIMUM_QUANTITY_VALUE, readQuantity, withPoint } from '@/core/utils/quantity';
import { useToday } from '@/core/hooks/useToday';

import type { ChosenActivity } from '../ChooseActivityList';
import { useTrackEntries } from '../useTrackEntries';
import { shouldShowWarning } from '../warning';

import { getCheckboxesInfo, getLastDays, pickDays, type DayEntry } from './checkboxes';

const TRACK_KEY = 'calendar';

/**
 * A checked day with an empty field is left out of the submission without a message.
 */
const isFilled = ({ checked, value }: DayEntry) => checked && value.trim() !== '';

export const withTrackActivityFormBase = withLogic(function useTrackActivityForm({
  navigation,
  route,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const today = useToday();
  const [selectedActivity, setSelectedActivity] = useState<ChosenActivity | null>(null);
  /** Nothing until the member has touched a day. */
  const [entries, setEntries] = useState<DayEntry[] | null>(null);

  // Without an activity there are no rows, so the checks and filters below need no case of their
  // own for it.
  const checkboxes = useMemo(
    () => (selectedActivity ? getCheckboxesInfo(entries ?? getLastDays(), i18n) : []),
    // A form that stays open over midnight names its days anew.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [selectedActivity, entries, i18n, today],
  );
  const hasAnyValues = checkboxes.some((row) => row.checked && readQuantity(row.value) > 0);
  // An empty unit name falls through to the singular too, which ?? would not do.
  const inputUnit = selectedActivity?.unitName || getSingular(selectedActivity);

  const dismissModal = () => closeScreen({ navigation, route });

  const { isSending, track } = useTrackEntries(TRACK_KEY, navigation, dismissModal);
  const submit = (activities: ActivityToTrack[]) => {
    tracker.logEvent('TrackActivityForm_Submit', { qty_days_tracked: activities.length });
    track(activities, { fromChallengeStart: false });
  };

  const prepareAndTrackActivity = () => {
    if (!selectedActivity) return;
    const activities = checkboxes.filter(isFilled).map(({ date, value }) => {
      return { ...selectedActivity, date, quantity: withPoint(value) };
    });
    // One quantity that is too small holds back all days; nothing is sent in part.
    if (activities.some(({ quantity }) => Number(quantity) < MINIMUM_QUANTITY_VALUE)) {
      const message = i18n.t('createChallenge.quantityMinimum.message', {
        quantity: MINIMUM_QUANTITY_VALUE,
      });
      dispatch(addToast(TOAST_TYPES.INFO, undefined, message, i18n.t('unable_to_track')));
      return;
    }
    if (checkboxes.some((row) => shouldShowWarning(row, selectedActivity.unitPoints))) {
      // Keeps the activities as they were when the button was pressed. They go out only if the
      // modal calls this function.
      const submitFunc = () => {
        tracker.logEvent('Activity_Overtracking_Confirm');
        submit(activities);
      };
      navigateFrom(navigation, ROUTES.overTrackingModal(), {
        submitFunc,
        checkboxes,
        selectedActivity,
        inputUnit,
      });
      return;
    }
    submit(activities);
  };

  const onCloseModal = () => {
    // While a request is on its way there is nothing left to discard, so the form closes without
    // the question.
    if (isSending || !hasAnyValues) {
      dismissModal();
      return;
    }
    navigation.push(ROUTES.infoModal(), {
      title: i18n.t('trackActivity.discardChanges'),
      text: i18n.t('trackActivity.discardMessage'),
      isButtonVisible: false,
      buttons: [
        { text: i18n.t('trackActivity.discard'), isDangerText: true, onPress: dismissModal },
        { text: i18n.t('button_cancel') },
      ],
    });
  };

  useBackKey(navigation, () => {
    onCloseModal();
    return true;
  });

  // Starts from the rows on screen, so the first edit also stores the default days that were only
  // derived until then. Rows other than the named one keep their value and their check mark.
  const change = (dateString: string, toNew: (entry: DayEntry) => Partial<DayEntry>) =>
    setEntries(
      checkboxes.map(({ date, value, checked, dateString: own }) => {
        const entry = { date, value, checked };
        return own === dateString ? { ...entry, ...toNew(entry) } : entry;
      }),
    );

  return {
    selectedActivity,
    selectFieldValue: selectedActivity
      ? `${selectedActivity.activityName} (${selectedActivity.unitName})`
      : '',
    checkboxes,
    checkedOffDates: checkboxes.filter(({ checked }) => checked).map(({ date }) => date),
    hasAnyValues,
    inputUnit,
    isLoading: isSending,
    dismissModal,
    onCloseModal,
    prepareAndTrackActivity,
    onSelectActivity: (activity: ChosenActivity) => {
      setSelectedActivity(activity);
      // Quantities belong to the unit of the earlier activity, so a new choice brings back the
      // default days.
      setEntries(null);
    },
    onDatepickerSubmit: (dates: DateText[]) => setEntries(pickDays(checkboxes, dates)),
    onCheckboxPress: (dateString: string) =>
      change(dateString, ({ checked }) => ({ checked: !checked })),
    onChangeInputValue: (dateString: string) => (value: string) => {
      // Text that does not read as a number is dropped, and the field keeps its last accepted
      // value.
      if (!Number.isNaN(readQuantity(value))) change(dateString, () => ({ value }));
    },
  };
});

/**
 * Not all activities carry the field, hence the test with "in". No activity, no field and an empty
 * field all give an empty string.
 */
const getSingular = (activity: ChosenActivity | null) =>
  (activity && 'unitSingular' in activity && activity.unitSingular) || '';
