import { useContext, useEffect, useRef, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { tabBarIconWidth, tabbarHeight, windowSize } from '@/theme';

import type { TargetPosition, TourData, TourStep } from '../types';

import { measureView } from './measure';
import { useFeed } from './useFeed';

/** Of the tabs, without what the phone keeps free below them. */
const BAR_HEIGHT = 54;

function useTabBarTop(): number {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return windowSize.height - Math.max(tabbarHeight, BAR_HEIGHT + bottom);
}

interface Slide {
  index: number;
  /** False while the target is being measured; nothing is drawn then. */
  isPlaced: boolean;
  /** Without one the tooltip stands at its usual place. */
  position?: TargetPosition;
}

/**
 * The way through a tour: its welcome page, its steps, its closing page. `readTour` gives the tour with
 * the views that are on the screen at that moment.
 */
export function useWalk(readTour: () => TourData, isProductTour: boolean) {
  const tourData = readTour();
  const stepsBefore = tourData.initialScreen ? 1 : 0;
  const [slide, setSlide] = useState<Slide>({ index: 0, isPlaced: stepsBefore > 0 });
  const tabBarTop = useTabBarTop();
  const reveal = useFeed(tabBarTop);
  const newest = useRef<Slide>(undefined);

  const getPosition = async ({ tabIcon, target }: TourStep, isOver: () => boolean) => {
    if (tabIcon !== undefined) {
      const width = tabBarIconWidth;
      const height = windowSize.height - tabBarTop;
      return { width, height, pageX: tabIcon * width, pageY: tabBarTop };
    }
    if (!target) return undefined;
    return isProductTour ? reveal(target, isOver) : measureView(target);
  };

  const onNavigate = async (by: number) => {
    const index = slide.index + by;
    const own: Slide = { index, isPlaced: false };
    newest.current = own;
    const isOver = () => newest.current !== own;
    const step = readTour().steps[index - stepsBefore];
    if (step?.target) setSlide(own);
    const position = step && (await getPosition(step, isOver));
    if (!isOver()) setSlide({ index, isPlaced: true, position });
  };

  // The first step alone is measured unasked.
  const begin = useEffectEvent(() => {
    if (!stepsBefore) void onNavigate(0);
  });
  useEffect(() => {
    begin();
    return () => {
      newest.current = undefined;
    };
  }, []);

  return {
    tourData,
    currentStep: slide.index,
    isCalculatingPosition: !slide.isPlaced,
    position: slide.position,
    step: tourData.steps[slide.index - stepsBefore],
    onNext: () => void onNavigate(1),
    onBack: () => void onNavigate(-1),
  };
}
