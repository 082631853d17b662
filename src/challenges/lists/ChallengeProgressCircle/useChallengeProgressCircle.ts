import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';

const { COMMON_PROPS, TYPES } = constants;

export interface ChallengeProgressCircleProps {
  /** In percent; shown as it is. */
  fill: number;
  /** In English; other languages have a size of their own. */
  type?: keyof typeof TYPES;
  /** The member's, such as "en-CA". */
  language?: string;
  /** The figures are being worked out anew. */
  isUpdating?: boolean;
}

export const WithChallengeProgressCircleBase = withLogic(function useChallengeProgressCircle({
  fill,
  type = TYPES.regular,
  language,
  isUpdating = false,
}: ChallengeProgressCircleProps) {
  const currentType = COMMON_PROPS[language?.includes('en') ? type : TYPES.spanish];
  const { circleSize } = currentType;
  return {
    i18n: useTranslator(),
    currentType,
    periodContainerStyles: { width: circleSize, height: circleSize },
    isFull: fill >= 100,
    isUpdating,
  };
});
