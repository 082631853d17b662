import { useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { TOAST_TYPES } from '@/core/constants';
import { selectors as core } from '@/core';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { isOnlyIntegerOrFloatNumbers } from '@/core/utils/validation';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, services, type ActivityToTrack } from '@/challenges/model';
import { actions as feed } from '@/feed';
import { capitalized } from '@/core/utils/capitalized';
import { closeScreen } from '@/core/closeScreen';
import { MINIMUM_QUANTITY_VALUE, readQuantity, withPoint } from '@/core/utils/quantity';

import { canTryAgain } from '../canTryAgain';
import { useTrackingUuid } from '../useTrackingUuid';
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
  const onlyMeFilter = useAppSelector(core.getOnlyMeFilter)?.filterId;
  /** Of this modal's own request: on a slow network that of the day before may still run. */
  const [isLoading, setLoading] = useState(false);

  const isQuantityFixed = isDailyGoalWithPoints(challenge);
  const isFieldVisible = !isQuantityFixed && !fromSampleTask;
  const [quantity, setQuantity] = useState(() =>
    initActivityValue(props, challenge, isFieldVisible),
  );
  const typed = withPoint(quantity);
  const isInvalid = typed !== '' && !isOnlyIntegerOrFloatNumbers(typed);
  const tracked = isQuantityFixed ? 1 : typed;
  const shouldShowOverTrackingModal =
    !isCheckingSkipped && isOverTracked(tracked, activity.unitPoints);

  const dismissModal = () => closeScreen({ navigation, route });

  /** An entry leaves this modal once, unless another try is possible. */
  const isHandedOver = useRef(false);
  const withUuid = useTrackingUuid();

  const congratulate = (entry: ActivityToTrack) =>
    navigateFrom(navigation, ROUTES.congratsFirstTrackChallenge(), {
      pointsEarned: services.activitiesHelper.getTotalPointsEarned([entry]),
      backgroundColor: 'transparent',
    });

  const submitActivity = (entry: ActivityToTrack, isModalOpen: boolean) =>
    services.activitiesHelper.submitActivities(
      challengeId,
      [entry],
      [],
      [],
      onlyMeFilter,
      props.isDoubleTap,
      true,
      (...request) => dispatch(actions.deleteActivityLogs(...request)),
      async (...request) => {
        setLoading(true);
        const isStored = await withUuid([entry], (uuid) =>
          dispatch(actions.trackActivity(...request, Boolean(props.isHomeCarousel), true, uuid)),
        );
        setLoading(false);
        if (dispatch(canTryAgain(challengeId, isStored))) isHandedOver.current = false;
        else if (isModalOpen) {
          if (isStored && fromSingleActivityGoal && !hasTrackedChallenge) congratulate(entry);
          dismissModal();
        }
        return isStored;
      },
    );

  const track = (isModalOpen: boolean) => {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    const entry = { ...activity, quantity: tracked };
    if (callback) {
      callback(entry);
      dismissModal();
    } else submitActivity(entry, isModalOpen);
  };

  const refuse = (message: string) =>
    dispatch(addToast(TOAST_TYPES.INFO, undefined, message, i18n.t('unable_to_track')));

  const openOverTrackingModal = () => {
    const submitFunc = () => {
      tracker.logEvent('Activity_Overtracking_Confirm');
      track(true);
    };
    setTimeout(() => {
      const params = { submitFunc, quantity: String(tracked), selectedActivity: activity };
      navigation.push(ROUTES.overTrackingModal(), params);
    }, 0);
  };

  const onTrack = () => {
    const amount = readQuantity(String(tracked));
    const isChanged = fromSingleActivityGoal || fromSampleTask || tracked !== activity.quantity;
    if (amount <= 0) refuse(i18n.t('enter_before_track'));
    else if (amount < MINIMUM_QUANTITY_VALUE) {
      const values = { quantity: MINIMUM_QUANTITY_VALUE };
      refuse(i18n.t('createChallenge.quantityMinimum.message', values));
    } else if (!isChanged) refuse(i18n.t('change_before_track'));
    else if (shouldShowOverTrackingModal) openOverTrackingModal();
    else track(false);
  };

  return {
    quantity,
    error: isInvalid ? i18n.t('edit_profile_nan_value') : undefined,
    isLoading,
    isFieldVisible,
    isRemoveVisible: !fromSingleActivityGoal && !fromSampleTask && Number(activity.quantity) > 0,
    shouldShowOverTrackingModal,
    day: capitalized(services.activitiesHelper.overTrackedDateFormatted(activity.date, i18n)),
    onChange: setQuantity,
    dismissModal,
    onTrackActivity: () => {
      onTrack();
      // The request goes on without the modal, unless the member has a warning to answer first.
      if (!callback && !shouldShowOverTrackingModal) dismissModal();
    },
    deleteActivity: () => {
      dismissModal();
      props.deleteActivityData?.(activity);
      void dispatch(feed.getDailyMetrics());
    },
  };
});
