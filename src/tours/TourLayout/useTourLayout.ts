/*
 * Joins the walk through a tour with the question before it is skipped and with its ending. The
 * tour is handed to `useWalk` as a function, so that its views are read again at each step and not
 * only once. Finishing closes the screen first, then records the product tour on the platform and
 * any other tour in this phone's state.
 */
import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectors as rewards } from '@/rewards';
import type { RouteScreenProps } from '@/ui/routeScreen';
import { useCloseOnce } from '@/ui/useCloseOnce';

import { finishProductTour, finishTour } from '../actions';
import { TOURS } from '../constants';
import type { TourDefinition, TourKey } from '../types';

import { useWalk } from './useWalk';

export interface TourLayoutProps {
  tour: TourDefinition;
  type: TourKey;
  /** What the tour's texts name. */
  data?: object;
}

export const WithTourLayoutBase = withLogic(function useTourLayout({
  navigation,
  tour,
  type,
  data,
}: TourLayoutProps & RouteScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // An entry of this name in `data` wins over it, being spread later.
  const isRewardsEnabled = useAppSelector(rewards.isRewardsEnabled);
  const [skipModalVisible, setSkipModalVisible] = useState(false);
  const close = useCloseOnce(navigation);
  const isProductTour = type === TOURS.PRODUCT_TOUR;

  return {
    i18n,
    ...useWalk(() => tour.data({ isRewardsEnabled, ...data }), isProductTour),
    skipModalVisible,
    onClose: () => setSkipModalVisible(true),
    onCancelSkipTour: () => setSkipModalVisible(false),
    // Without a true answer from `close` nothing is recorded, so a double press reports once.
    onFinishTour() {
      if (!close()) return;
      if (type === TOURS.PRODUCT_TOUR) void dispatch(finishProductTour({ done: 1 }));
      else dispatch(finishTour(type));
    },
  };
});
