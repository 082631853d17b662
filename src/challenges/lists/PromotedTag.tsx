import { useTranslator } from '@/core/hooks/useTranslator';
import type { Challenge } from '@/challenges/model';
import { FeaturedTag } from '@/ui';

/** Over the picture of a featured challenge. */
export const PromotedTag = ({ isFeatured }: Pick<Challenge, 'isFeatured'>) => (
  <FeaturedTag
    showTag={Boolean(Number(isFeatured))}
    text={useTranslator().t('promoted').toLocaleUpperCase()}
  />
);
