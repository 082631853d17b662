/*
 * Draws the invitations, the featured challenge and a carousel of the company's other challenges,
 * leaving out whatever has nothing to show. The data comes ready from the screen's hook.
 */
import { useCallback } from 'react';

import type { ViewProps } from '@/core/logic';
import type { Challenge } from '@/challenges/model';
import { Carousel } from '@/ui';

import { ChallengeInvitations } from '../ChallengeInvitations';
import { ExploreCarouselItem } from '../ExploreChallenges/ExploreCarouselItem';
import { ExploreTopChallenge } from '../ExploreTopChallenge';

import type { WithChallengesBase } from './useChallenges';

/**
 * Picked from the hook's result, so renaming one of these there fails to compile here. The screen
 * passes all its props, but no others are read.
 */
type Props = Pick<
  ViewProps<typeof WithChallengesBase>,
  'navigation' | 'invitations' | 'topChallenge' | 'companyChallenges' | 'isOpening'
>;

/** What stands above the challenges that members made: invitations, and the company's challenges. */
export function OnAndUpcoming(props: Props) {
  // The hook has already taken topChallenge out of companyChallenges, so it does not appear a
  // second time in the carousel.
  const { navigation, topChallenge, companyChallenges } = props;
  const renderCard = useCallback(
    ({ item }: { item: Challenge }) => (
      <ExploreCarouselItem challengeId={item.challengeId} navigation={navigation} />
    ),
    [navigation],
  );
  // The invitations only decide whether their section is drawn; that section reads its entries
  // from the store through the same selector.
  return (
    <>
      {props.invitations.length > 0 && <ChallengeInvitations navigation={navigation} />}
      {companyChallenges.length > 0 && (
        <>
          {topChallenge && <ExploreTopChallenge challenge={topChallenge} navigation={navigation} />}
          <Carousel
            type="CHALLENGES"
            items={companyChallenges}
            renderItem={renderCard}
            separator
            isLoading={props.isOpening}
            hasLoadingSkeleton
          />
        </>
      )}
    </>
  );
}
