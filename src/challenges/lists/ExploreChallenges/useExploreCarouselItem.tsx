/*
 * Turns a challenge id into the content of one carousel slide. The hook reads the challenge from
 * the store by its id, derives the picture, texts, tag and date from it, and adds the press
 * handler that opens the details as a modal. A challenge the store does not hold leaves the name
 * and date undefined.
 */
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { getImageProp } from '@/core/utils';
import { selectors, services, type Id } from '@/challenges/model';

import type { ChallengeImageProps } from '../ChallengeImage';
import { toPlainText } from '../plainText';
import { PromotedTag } from '../PromotedTag';

export interface ExploreCarouselItemProps {
  challengeId: Id;
  navigation: AppNavigation;
  isDisabled?: boolean;
}

/**
 * The fallbacks use ||, so an empty string counts as missing too: a goalName of '' gives way to
 * challengeName.
 */
export const WithExploreCarouselItemBase = withLogic(function useExploreCarouselItem({
  challengeId,
  navigation,
  isDisabled = false,
}: ExploreCarouselItemProps) {
  // May be undefined, which is why the reads below use ?. and the date text is guarded before the
  // helper gets the challenge.
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  useToday();
  useTranslator();
  return {
    challenge,
    challengeImage: getImageProp(
      challenge?.challengeImageURL || challenge?.imageUrl,
    ) as ChallengeImageProps['image'],
    challengeName: challenge?.goalName || challenge?.challengeName,
    challengeInstruction: toPlainText(challenge?.instruction || challenge?.challengeInstruction),
    featuredTag: <PromotedTag isFeatured={challenge?.isFeatured} />,
    challengeDateText: challenge && services.helper.challengeDateText(challenge),
    openDetails: isDisabled
      ? undefined
      : () => navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId, isModal: true }),
  };
});
