import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Button, Carousel, Text } from '@/ui';

import type { EarnPartner } from '../../types';

import { EarnPartnersPairSlide } from './EarnPartnersPairSlide';
import { WithEarnPartnersBase } from './useEarnPartners';

/** The programme's partners between the posts of the home feed. */
export const EarnPartners = memo(
  WithEarnPartnersBase(function EarnPartners(props) {
    const { navigation } = props;
    const renderItem = useCallback(
      ({ item }: { item: EarnPartner[] }) => (
        <EarnPartnersPairSlide partners={item} navigation={navigation} />
      ),
      [navigation],
    );
    if (!props.isEarnPartnersEnabled) return null;
    return (
      <View
        style={[
          styles.card,
          { backgroundColor: baseColors.white, borderBottomColor: baseColors.grey85 },
        ]}
      >
        <View style={styles.texts}>
          <Text role="heading" size="lgBold">
            {props.earnPartnersProgramName}
          </Text>
          <Text size="smRegular" color={baseColors.grey40}>
            {props.earnPartnersDescription}
          </Text>
        </View>
        <Carousel
          items={props.partnersArray}
          renderItem={renderItem}
          sliderWidth={windowSize.width}
          itemWidth={windowSize.width}
          firstItem={props.activeSlide}
          onSnapToItem={props.setActiveSlide}
          dotColor={baseColors.secondary}
          inactiveDotColor={baseColors.grey70}
          inactiveDotOpacity={1}
        />
        <Button
          type="whiteOutline"
          size="medium"
          label={props.viewAllText}
          onPress={props.viewAll}
          style={styles.button}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  card: {
    width: windowSize.width,
    minHeight: (windowSize.width * 2) / 15,
    gap: spacing.s2,
    paddingVertical: commonPadding,
    // As between posts.
    borderBottomWidth: spacing.s1,
  },
  texts: { gap: spacing.s0, paddingHorizontal: commonPadding },
  button: { marginHorizontal: commonPadding },
});
