/*
 * Supplies the promoted banner with its tag, date text and press handler, all taken from the
 * challenge object that the owner passes in rather than from the store.
 */
import { useToday } from '@/core/hooks/useToday';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { services, type Challenge } from '@/challenges/model';

import { PromotedTag } from '../PromotedTag';

export interface ExploreTopChallengeProps {
  challenge: Challenge;
  navigation: AppNavigation;
}

export const WithExploreTopChallengeBase = withLogic(function useExploreTopChallenge({
  challenge,
  navigation,
}: ExploreTopChallengeProps) {
  const { challengeId } = challenge;
  useToday();
  return {
    featuredTag: <PromotedTag isFeatured={challenge.isFeatured} />,
    challengeDateText: services.helper.challengeDateText(challenge),
    // Only the id travels to the details screen, together with isModal, so the route parameters
    // carry no copy of the challenge.
    openDetails: () =>
      navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId, isModal: true }),
  };
});
