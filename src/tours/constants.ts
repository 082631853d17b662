import { spacing } from '@/theme';

export const NAME = 'tours';
export const NOT_PERSISTED = false;

/** Tours and announcements by the keys under which they are remembered. */
export const TOURS = {
  PRODUCT_TOUR: 'productTour',
  FRIENDS_AND_FAMILY_TOUR: 'friendsAndFamilyTour',
  NEW_FEATURE_TOUR: 'newFeatureTour',
  NEW_SLEEP_TRACKING_TOUR: 'newSleepTrackingTour',
  NEW_FEATURE_SMART_GOALS: 'newFeatureSmartGoals',
  NEW_FEATURE_REACTIONS_TO_THE_POST: 'newFeatureReactionToThePost',
  NEW_FEATURE_MODAL_ME_PAGE_UPDATES: 'newFeatureModalMePageUpdates',
  NEW_FEATURE_MODAL_VOSK_EAP_PROMO: 'newFeatureModalVoskEAP',
} as const;

/** Where a tooltip's arrow points: at a target above the card, or at one below it. */
export const ARROWS = { UP: 'UP', DOWN: 'DOWN' } as const;
export const UP_ARROW = ARROWS.UP;
export const DOWN_ARROW = ARROWS.DOWN;

/** The arrow's height, and half the width of its base. */
export const ARROW_SIZE = spacing.s3;
export const NEW_FEATURE_MODAL_MAX_WIDTH = 400;
