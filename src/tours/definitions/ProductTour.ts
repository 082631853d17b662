/*
 * Builds the product tour from the flags and names it is given. Other screens put their views into
 * `REFS` through `fill`, and `data` reads `REFS` while it runs. A step therefore holds the view of
 * that moment, or null, and `data` has to be called again to see a view that came later.
 */
import { t } from '@/i18n';

import { ARROWS } from '../constants';
import type { TourData, TourStep } from '../types';

import { createSlots } from './slots';

export interface ProductTourParams {
  isRewardsEnabled?: boolean;
  isHealthSurveyEnabled?: boolean;
  programName?: string;
  pointsName?: string;
  rewardPointName?: string;
}

/** The tabs by their places in the bar. */
const EXPLORE_TAB = 1;
const ME_TAB = 2;

const ICON = 'location-arrow';

/**
 * No step points at `scrollView` or `SOT`: `useFeed` scrolls the one and measures the other to
 * learn how far.
 */
const { REFS, fill } = createSlots('dashboard', 'rewards', 'goals', 'scrollView', 'SOT');

/** Shows a new member around the home screen and the tabs. */
export const ProductTour = {
  REFS,
  fill,
  data(params: ProductTourParams): TourData {
    // Only the names go on to the texts; the flags choose steps and wording.
    const { isRewardsEnabled, isHealthSurveyEnabled, ...names } = params;
    // `more` is spread last, so that the "me" step can replace its text.
    const step = (name: string, more: Partial<TourStep>): TourStep => ({
      title: t(`productTour.${name}.title`),
      text: t(`productTour.${name}.body`, names),
      ...more,
    });
    const meText = isHealthSurveyEnabled ? 'productTour.me.body' : 'meTour.healthSurveyDisabled';
    return {
      initialScreen: {
        title: t('productTour.initialScreen.title', names),
        text: t('productTour.initialScreen.body'),
        iconName: ICON,
      },
      steps: [
        step('dashboard', { target: REFS.dashboard, arrow: ARROWS.UP }),
        ...(isRewardsEnabled ? [step('rewards', { target: REFS.rewards, arrow: ARROWS.UP })] : []),
        step('goals', { target: REFS.goals, arrow: ARROWS.DOWN }),
        step('explore', { tabIcon: EXPLORE_TAB, arrow: ARROWS.DOWN }),
        step('me', { text: t(meText), tabIcon: ME_TAB, arrow: ARROWS.DOWN }),
      ],
      finishScreen: {
        title: t('productTour.finishScreen.title'),
        text: t('productTour.finishScreen.body'),
        buttonTitle: t('productTour.finishScreen.button'),
        iconName: ICON,
      },
    };
  },
};
