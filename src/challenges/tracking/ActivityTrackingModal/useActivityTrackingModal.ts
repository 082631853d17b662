/*
 * Holds the state and the rules of the tracking modal. The typed text is normalised and checked on
 * each render, and a press on the button runs it through a chain of refusals. An amount that
 * passes goes on to tracking, by way of a confirmation screen if it is over the limit. Tracking
 * ends either in the opener's callback or in a request through useTrackEntries, and both ways
 * build on the same entry.
 */
import { useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { TOAST_TYPES } from '@/core/constants';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { isOnlyIntegerOrFloatNumbers } from '@/core/utils/validation';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services } from '@/challenges/model';
import { actions as feed } from '@/feed';
import { capitalized } from '@/core/utils/capitalized';
import { closeScreen } from '@/core/closeScreen';
import { MINIMUM_QUANTITY_VALUE, readQuantity, withPoint } from '@/core/utils/quantity';

import { useTrackEntries } from '../useTrackEntries';
import { isOverTracked } from '../warning';

import { initActivityValue, isDailyGoalWithPoints } from './initialQuantity';
import type { ActivityTrackingModalProps } from './types';

export const WithActivityTrackingModalBase = withLogic(function useActivityTrackingModal(
  props: ScreenProps & ActivityTrackingModalProps,
) {
  const { navigation, route, activity, challengeId = '', callback } = props;
  const { fromSingleActivityGoal = false, fromSampleTask = false, isCheckingSkipped } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const hasTrackedChallenge = useAppSelector(selectors.hasTrackedChallenge);

  // Worked out before the state below, because the first quantity depends on whether there is a
  // field to type in.
  const isQuantityFixed = isDailyGoalWithPoints(challenge);
  const isFieldVisible = !isQuantityFixed && !fromSampleTask;
  // The initialiser runs on the first render alone. A challenge that reaches the store later can
  // still hide the field, but does not fill in what is left of the day.
  const [quantity, setQuantity] = useState(() =>
    initActivityValue(props, challenge, isFieldVisible),
  );
  // The field keeps the text as typed, while checks and entry use the form with a point: '1,5'
  // counts as '1.5'.
  const typed = withPoint(quantity);
  // Empty text is no error; the view disables the button for it instead.
  const isInvalid = typed !== '' && !isOnlyIntegerOrFloatNumbers(typed);
  // A fixed goal counts as 1 whatever the state holds. The onboarding sample hides the field too,
  // but takes its amount from the state.
  const tracked = isQuantityFixed ? 1 : typed;
  const shouldShowOverTrackingModal =
    !isCheckingSkipped && isOverTracked(tracked, activity.unitPoints);

  const dismissModal = () => closeScreen({ navigation, route });

  const entry = { ...activity, quantity: tracked };
  // The modal is dismissed before the congratulation opens, so that the new screen is not the one
  // being closed. It opens only from a single activity goal, and only while the store knows of no
  // tracked challenge.
  const { isSending, track: send } = useTrackEntries(challengeId, navigation, () => {
    dismissModal();
    if (!fromSingleActivityGoal || hasTrackedChallenge) return;
    navigateFrom(navigation, ROUTES.congratsFirstTrackChallenge(), {
      pointsEarned: services.activitiesHelper.getTotalPointsEarned([entry]),
      backgroundColor: 'transparent',
    });
  });
  // A ref changes at once, where state would wait for the next render and let a quick second press
  // through.
  const isHandedOver = useRef(false);
  const track = () => {
    if (!callback) {
      const { isDoubleTap, isHomeCarousel } = props;
      send([entry], {
        customizePost: isDoubleTap,
        fromChallengeStart: true,
        light: isHomeCarousel,
      });
    } else if (!isHandedOver.current) {
      // Set before the callback runs, so that a call to track from within it can not hand the
      // entry over again.
      isHandedOver.current = true;
      callback(entry);
      dismissModal();
    }
  };

  const refuse = (message: string) =>
    dispatch(addToast(TOAST_TYPES.INFO, undefined, message, i18n.t('unable_to_track')));

  const openOverTrackingModal = () => {
    // Keeps the entry of the render in which the button was pressed, and runs only if the other
    // screen calls it.
    const submitFunc = () => {
      tracker.logEvent('Activity_Overtracking_Confirm');
      track();
    };
    // The push waits until the current press has been handled.
    setTimeout(() => {
      const params = { submitFunc, quantity: String(tracked), selectedActivity: activity };
      navigation.push(ROUTES.overTrackingModal(), params);
    }, 0);
  };

  // The order decides which message shows. 0 is asked for an amount, 0.5 is told the minimum of 1,
  // and an entry opened with '5' and left at '5' is told to change it. The limit comes last, so a
  // refused amount never leads to a confirmation.
  const onTrack = () => {
    const amount = readQuantity(String(tracked));
    const isChanged = fromSingleActivityGoal || fromSampleTask || tracked !== activity.quantity;
    if (amount <= 0) refuse(i18n.t('enter_before_track'));
    else if (amount < MINIMUM_QUANTITY_VALUE) {
      const values = { quantity: MINIMUM_QUANTITY_VALUE };
      refuse(i18n.t('createChallenge.quantityMinimum.message', values));
    } else if (!isChanged) refuse(i18n.t('change_before_track'));
    else if (shouldShowOverTrackingModal) openOverTrackingModal();
    else track();
  };

  // An entry without a quantity gives NaN, which is not above 0, so it offers no removal.
  return {
    quantity,
    error: isInvalid ? i18n.t('edit_profile_nan_value') : undefined,
    isLoading: isSending,
    isFieldVisible,
    isRemoveVisible: !fromSingleActivityGoal && !fromSampleTask && Number(activity.quantity) > 0,
    shouldShowOverTrackingModal,
    day: capitalized(services.activitiesHelper.overTrackedDateFormatted(activity.date, i18n)),
    onChange: setQuantity,
    dismissModal,
    onTrackActivity: onTrack,
    // The opener gets the entry as it was opened, not the text typed since.
    deleteActivity: () => {
      dismissModal();
      props.deleteActivityData?.(activity);
      void dispatch(feed.getDailyMetrics());
    },
  };
});
