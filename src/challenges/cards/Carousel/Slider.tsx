import { useCallback, useMemo, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import type { Challenge } from '@/challenges/model';
import { commonPadding, spacing, windowSize } from '@/theme';
import { components as tours } from '@/tours';
import { Carousel, Text, ViewAllButton } from '@/ui';

import { ChallengeCard } from '../ChallengeCard';

import { useActiveSlide } from './useActiveSlide';

/** A slide that is no challenge. */
export interface Tile {
  id: string;
  component: ComponentType<{ navigation: AppNavigation }>;
}

interface Props {
  navigation: AppNavigation;
  title: string;
  challenges: Challenge[];
  /** Behind the challenges. */
  tile?: Tile;
  /** The slider's name, which its cards hand back. */
  activeSlideType: string;
  onTileViewed: (index: number) => void;
  viewAll: () => void;
}

/** The product tour points at the last slider. */
const fillTourPlace = tours.ProductTour.fill.goals;
const ITEM_WIDTH = windowSize.width - spacing.s2;

/** Cards side by side under a title. */
export function Slider(props: Props) {
  const { navigation, challenges, tile, activeSlideType, onTileViewed } = props;
  // Whatever happens to a challenge, only its own card is drawn anew.
  const names = [...challenges.map(({ challengeId }) => String(challengeId)), tile?.id]
    .filter(Boolean)
    .join();
  const slides = useMemo(() => names.split(','), [names]);
  const {
    index: activeSlideIndex,
    show,
    snapToPrev,
    snapToNext,
  } = useActiveSlide(slides, challenges.length);

  const renderItem = useCallback(
    ({ item, index }: { item: string; index: number }) => (
      <View style={styles.holder}>
        {item === tile?.id ? (
          <tile.component navigation={navigation} />
        ) : (
          <ChallengeCard
            key={item}
            challengeId={item}
            slideIndex={index}
            containerStyle={styles.card}
            isHomeCarousel
            {...{ navigation, activeSlideIndex, activeSlideType, snapToPrev, snapToNext }}
          />
        )}
      </View>
    ),
    [activeSlideIndex, activeSlideType, navigation, snapToNext, snapToPrev, tile],
  );

  return (
    <View ref={fillTourPlace} collapsable={false} testID={`carousel:id/${activeSlideType}`}>
      <View style={styles.heading}>
        <Text role="heading" size="xlBold" style={styles.title}>
          {props.title}
        </Text>
        {challenges.length > 0 && (
          <ViewAllButton testID={`carousel:id/all-${activeSlideType}`} onPress={props.viewAll} />
        )}
      </View>
      <Carousel
        items={slides}
        renderItem={renderItem}
        itemWidth={ITEM_WIDTH}
        sliderWidth={windowSize.width}
        removeClippedSubviews={false}
        firstItem={activeSlideIndex}
        activeSlideType={activeSlideType}
        onSnapToItem={(index) => {
          show(index);
          onTileViewed(index);
        }}
        style={styles.strip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spacing.s2,
    paddingTop: spacing.s3,
    paddingHorizontal: commonPadding,
  },
  title: { flexShrink: 1 },
  strip: { paddingBottom: 0 },
  holder: { flex: 1, paddingLeft: spacing.s2 },
  card: { marginTop: spacing.s2 },
});
