import { DEFAULT_ICON_CATEGORY, ICON_CATEGORIES } from '@/core/constants';
import { getImageProp } from '@/core/utils/images';

import { CREDITS, POINTS, UNIT_POINTS } from '../constants';
import type { Challenge, RecommendedGoal } from '../types';

import type { Given } from './kinds';

/** The short name of the points, or of a currency that is not called points. */
export const getCustomPointsName = (unit?: string | null): string =>
  unit === UNIT_POINTS || unit === POINTS ? POINTS : CREDITS;

export const getImage = (challenge: Given<Challenge>) => getImageProp(challenge?.challengeImageURL);

export const getCategoryIcon = (slug?: string | null) =>
  (slug ? ICON_CATEGORIES[slug] : undefined) ?? DEFAULT_ICON_CATEGORY;

export const getRecommendedGoalIconColor = (goal: Given<RecommendedGoal>) =>
  getCategoryIcon(goal?.categorySlug).bgr;

/** Room beside a swiper for a number: more for each place that it takes. */
export function getSwiperMarginRight(number?: number): number {
  if (!number) return 20;
  let margin = 36;
  let limit = 10;
  for (let step = 1; number > limit; step += 1) {
    limit *= step % 2 ? 2 : 5;
    margin += step === 10 ? 7 : 5;
  }
  return margin;
}
