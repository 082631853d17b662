import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { commonPadding } from '@/theme';
import { Carousel, Text } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import type { Community } from '../types';

import type { WithCommunitiesBase } from './useCommunities';

type Props = Pick<
  ViewProps<typeof WithCommunitiesBase>,
  'i18n' | 'navigation' | 'invited' | 'recent' | 'open' | 'join'
>;

/** What stands above all communities: invitations, and what is new. */
export function TopCarousels({ i18n, navigation, invited, recent, open, join }: Props) {
  const renderInvitation = useCallback(
    ({ item }: { item: Community }) => (
      <CarouselItem
        id={item.id}
        join={(community, isInvitation) => void join(community, isInvitation)}
        onPressSingle={open}
        isInvitationCarousel
        navigation={navigation}
      />
    ),
    [join, navigation, open],
  );
  const renderRecent = useCallback(
    ({ item }: { item: Community }) => (
      <CarouselItem id={item.id} onPressSingle={open} navigation={navigation} />
    ),
    [navigation, open],
  );
  return (
    <>
      {invited.length > 0 && (
        <Carousel
          title={i18n.t('invitedCommunities')}
          items={invited}
          renderItem={renderInvitation}
          separator
        />
      )}
      {recent.length > 0 && (
        <Carousel title={i18n.t('recent')} items={recent} renderItem={renderRecent} separator />
      )}
      <Text role="heading" size="xlBold" style={styles.heading}>
        {i18n.t('allCommunities')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: commonPadding, paddingTop: commonPadding },
});
