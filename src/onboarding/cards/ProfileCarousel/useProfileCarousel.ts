/*
 * Feeds the carousel from the store and gives its owner a handle to ask for the number of cards.
 * The handle is passed out on mount and withdrawn on unmount, while its answer follows the current
 * slides.
 */
import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';

import { getPercentageCompleted, getUnfinishedTasks } from '../../selectors';

export interface ProfileCarouselHandle {
  /** How many cards there are. */
  hasOnboarding: () => number;
}

interface Props {
  navigation: AppNavigation;
  /** Gets the handle, and nothing once the carousel is gone. */
  onRef?: (handle?: ProfileCarouselHandle) => void;
}

export const WithOnboardingProfileCarouselBase = withLogic(function useProfileCarousel(
  props: Props,
) {
  const i18n = useTranslator();
  const slides = useAppSelector(getUnfinishedTasks);
  const percentage = useAppSelector(getPercentageCompleted);
  const { length } = slides;
  // Holds on to the callback of the first render: a parent passing a new inline function each time
  // would otherwise make the effect withdraw and reissue the handle.
  const [onRef] = useState(() => props.onRef);
  const count = useEffectEvent(() => length);
  useEffect(() => {
    onRef?.({ hasOnboarding: () => count() });
    return () => onRef?.();
  }, [onRef]);
  return {
    slides,
    percentage,
    isDisplayed: length > 0,
    title: i18n.t('complete_my_profile'),
    countText: i18n.t('do_following_tasks', { num: length }),
    percentageText: i18n.t('profile_completion', { percentage }),
  };
});
