import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { appFonts, commonPadding, spacing } from '@/theme';
import { Button, Carousel, Text } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import type { Community } from '../types';

import { WithProfileCommunitiesBase } from './useProfileCommunities';

/** The member's communities on a profile page; a way to the first one where there is none. */
export const ProfileCommunities = WithProfileCommunitiesBase(function ProfileCommunities(props) {
  const { communities, navigation, open, openAll } = props;
  const renderItem = useCallback(
    ({ item }: { item: Community }) => (
      <CarouselItem id={item.id} onPressSingle={open} navigation={navigation} />
    ),
    [navigation, open],
  );
  if (!communities.length) {
    return (
      <View style={styles.block}>
        <Text role="heading" size="lgBold">
          {props.title}
        </Text>
        <Text>{props.prompt}</Text>
        <Button label={props.exploreLabel} onPress={openAll} textStyle={appFonts.smMedium} />
      </View>
    );
  }
  return (
    <View>
      <Carousel
        title={props.title}
        count={props.count}
        viewAllPress={props.openOwn}
        items={communities}
        renderItem={renderItem}
      />
      <Button
        type="whiteOutline"
        label={props.discoverLabel}
        onPress={openAll}
        style={styles.discover}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: spacing.s3, padding: commonPadding },
  discover: { marginHorizontal: commonPadding, marginBottom: spacing.s3 },
});
