/*
 * Shows the member's unfinished groups as a swipeable row of cards under a header with progress.
 * The wrapping logic computes slides, texts and percentage from the store, and the view here lays
 * them out, passing each slide to TaskCard. Without slides nothing is drawn, header included.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing, windowSize } from '@/theme';
import { Carousel, ProgressBar, Text } from '@/ui';

import type { UserTaskGroup } from '../../types';
import { TaskCard } from '../TaskCard';

import { WithOnboardingProfileCarouselBase } from './useProfileCarousel';

/**
 * Narrower than the window, so that with centred slides the neighbours' edges can show: a window
 * of 400 gives cards of 376, leaving 12 on either side.
 */
const ITEM_WIDTH = Math.round(windowSize.width * 0.94);

const renderItem = ({ item }: { item: UserTaskGroup }) => <TaskCard task={item} />;

/** The groups that have still something to do, as cards side by side. */
export const OnboardingProfileCarousel = WithOnboardingProfileCarouselBase(
  function OnboardingProfileCarousel(props) {
    if (!props.isDisplayed) return null;
    return (
      <View>
        <View style={styles.head}>
          <Text role="heading" size="xlBold">
            {props.title}
          </Text>
          <Text>{props.countText}</Text>
          <Text size="smRegular" color={baseColors.grey40}>
            {props.percentageText}
          </Text>
          <ProgressBar
            height={spacing.s1}
            backgroundColor={baseColors.grey80}
            filledColor={baseColors.primary}
            filledPercentage={props.percentage}
          />
        </View>
        <Carousel
          items={props.slides}
          renderItem={renderItem}
          firstItem={0}
          inactiveSlideOpacity={1}
          sliderWidth={windowSize.width}
          itemWidth={ITEM_WIDTH}
          activeSlideAlignment="center"
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  head: { marginHorizontal: spacing.s3, gap: spacing.s1 },
});
