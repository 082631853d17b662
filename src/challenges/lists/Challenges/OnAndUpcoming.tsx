import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { ViewProps } from '@/core/logic';
import type { Challenge } from '@/challenges/model';
import { commonPadding, spacing } from '@/theme';
import { Carousel, Text } from '@/ui';

import { ChallengeInvitations } from '../ChallengeInvitations';
import { ExploreCarouselItem } from '../ExploreChallenges/ExploreCarouselItem';
import { ExploreTopChallenge } from '../ExploreTopChallenge';

import type { WithChallengesBase } from './useChallenges';

type Props = Pick<
  ViewProps<typeof WithChallengesBase>,
  | 'navigation'
  | 'i18n'
  | 'invitations'
  | 'topChallenge'
  | 'companyChallenges'
  | 'isOpening'
  | 'hasRecent'
>;

/** What stands above the challenges that members made: invitations, and the company's challenges. */
export function OnAndUpcoming(props: Props) {
  const { navigation, topChallenge, companyChallenges } = props;
  const renderCard = useCallback(
    ({ item }: { item: Challenge }) => (
      <ExploreCarouselItem challengeId={item.challengeId} navigation={navigation} />
    ),
    [navigation],
  );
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
      {props.hasRecent && (
        <Text role="heading" size="xlBold" style={styles.title}>
          {props.i18n.t('createdByMembersChallenges')}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: commonPadding, paddingTop: spacing.s4 },
});
