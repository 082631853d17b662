/*
 * Draws one slide of the badge carousel: icon, progress bar, name and reward, all inside a single
 * pressable that opens the details. The hook wrapped around it looks the badge up by its id and
 * supplies the texts, the percentage and the press handler.
 */
import { Pressable, StyleSheet } from 'react-native';

import { baseColors, elements, spacing, windowSize } from '@/theme';
import { Image, ProgressBar, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { WithCarouselItemBase } from './useAchievementCarouselItem';

const NARROW = 375;
/**
 * The window width is read once when the module loads, so a later change of the window doesn't
 * alter the size of the name. A width of 360 gets the smaller header4, 375 already header3.
 */
const nameStyle = windowSize.width < NARROW ? elements.header4 : elements.header3;

/** A badge with the way to it. */
export const AchievementCarouselItem = WithCarouselItemBase(
  function AchievementCarouselItem(props) {
    const { achievement } = props;
    // The id may have no badge in the store, and then the slide stays empty.
    if (!achievement) return null;
    return (
      <Pressable
        accessibilityRole="button"
        onPress={props.openDetails}
        style={({ pressed }) => [styles.slide, pressed && dimmed]}
      >
        {achievement.iconUrl ? (
          <Image source={{ uri: achievement.iconUrl }} contentFit="contain" style={styles.badge} />
        ) : null}
        <ProgressBar
          height={spacing.s0}
          filledColor={baseColors.primary}
          filledPercentage={props.filledPercentages}
          mainContainerStyle={styles.bar}
        />
        <Text style={[nameStyle, styles.text]}>{achievement.name}</Text>
        <Text size="smMedium" color={baseColors.grey40} style={styles.text}>
          {props.rewardText}
        </Text>
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  slide: {
    minHeight: 141.5,
    alignItems: 'center',
    gap: spacing.s0,
    paddingHorizontal: spacing.s0 / 2,
  },
  badge: { width: 75, height: 75 },
  bar: { width: 100 },
  text: { textAlign: 'center' },
});
