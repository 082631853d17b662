/*
 * Draws the home card with two parts: an upper surface with level, progress bar and days left, and
 * a lower pair of buttons. The upper part can be missing altogether, or show a skeleton during the
 * first load, while the buttons are there in each case. What a press does is decided in the hook,
 * and name and reward come in as finished elements from the parent.
 */
import type { ReactNode } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { Icon, ProgressBar, SkeletonContent, SkeletonRect, Text } from '@/ui';

import { HighestProgressIndicator } from '../HighestProgressIndicator';

import { WithDashboardProgressIndicatorBase } from './useDashboardProgressIndicator';

/** With such large letters the buttons stand one above the other. */
const isStacked = PixelRatio.getFontScale() > 1.5;

/**
 * Grey bars in place of name, progress bar and days until the first data has come. Each radius is
 * half the bar's height, which rounds the ends fully.
 */
const Placeholder = () => {
  const line = spacing.s5;
  const last = spacing.s3 + 2;
  return (
    <SkeletonContent width={300} height={82}>
      <SkeletonRect width={215} height={line} rx={line / 2} ry={line / 2} />
      <SkeletonRect y={spacing.s7} width={280} height={line} rx={line / 2} ry={line / 2} />
      <SkeletonRect y={spacing.s12} width={215} height={last} rx={last / 2} ry={last / 2} />
    </SkeletonContent>
  );
};

type Props = ViewProps<typeof WithDashboardProgressIndicatorBase>;

interface CardButtonProps {
  text: string;
  icon?: ReactNode;
  onPress: () => void;
  testID: string;
}

/**
 * One of the two buttons at the foot of the card. Side by side they share the width equally,
 * stacked they each take all of it.
 */
const CardButton = ({ text, icon, onPress, testID }: CardButtonProps) => (
  <Pressable
    testID={testID}
    accessibilityRole="button"
    accessibilityLabel={text}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      isStacked ? styles.stackedButton : styles.halfButton,
      pressed && { backgroundColor: baseColors.grey85 },
    ]}
  >
    {icon}
    <Text size="mdRegular" color={baseColors.secondary} style={styles.buttonText}>
      {text}
    </Text>
  </Pressable>
);

/**
 * The pressable surface that leads to the score. It isn't one accessible element, because that
 * would merge its children into a single item for screen readers.
 */
const Level = (props: Props) => (
  <>
    {/* The buttons stand beside the surface, not in it: a press on them is none on the card. */}
    <Pressable
      testID="dash:id/level"
      accessible={false}
      onPress={props.openScore}
      style={({ pressed }) => [styles.level, pressed && { backgroundColor: baseColors.grey85 }]}
    >
      {props.isSkeletonShown ? (
        <View style={styles.column}>
          <Placeholder />
        </View>
      ) : (
        <View style={styles.column}>
          <View style={styles.names}>
            {props.levelName}
            {props.rewardSection}
          </View>
          <ProgressBar
            isAnimated
            height={spacing.s5}
            backgroundColor={baseColors.grey80}
            filledColor={baseColors.primary}
            filledPercentage={props.percentFilled}
          />
          {props.isHighestScoreReached && <HighestProgressIndicator />}
          {props.daysLeftText !== undefined && (
            <Text size="smRegular" color={baseColors.grey40} style={styles.days}>
              {props.daysLeftText}
            </Text>
          )}
        </View>
      )}
      <Icon name="chevron-right" type="regular" size={spacing.s3} color={baseColors.grey50} />
    </Pressable>
    <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />
  </>
);

/** How far the member is with a level, with the ways to get further. */
export const DashboardProgressIndicator = WithDashboardProgressIndicatorBase(
  function DashboardProgressIndicator(props) {
    // The line between the buttons is 1 high when they are stacked and 1 wide when they stand side
    // by side, and has the same colour in both cases.
    const line = { backgroundColor: baseColors.grey80 };
    return (
      <View style={[styles.card, { backgroundColor: baseColors.white }]}>
        {props.isLevelShown && <Level {...props} />}
        <View style={!isStacked && styles.buttons}>
          <CardButton
            testID="dash:id/trackActivity"
            text={props.trackActivityText}
            icon={
              <Icon
                name="plus-circle"
                type="light"
                size={spacing.s4}
                color={baseColors.secondary}
              />
            }
            onPress={props.trackActivity}
          />
          <View style={[isStacked ? styles.line : styles.upright, line]} />
          <CardButton testID="dash:id/second" text={props.secondText} onPress={props.openSecond} />
        </View>
      </View>
    );
  },
);

/**
 * The card doesn't clip its content, so the level surface and the buttons round their own corners
 * to keep the pressed colour inside. The shadow values serve iOS and elevation serves Android, so
 * a change of depth needs both.
 */
const styles = StyleSheet.create({
  card: {
    margin: commonPadding,
    borderRadius: cardBorderRadius,
    shadowColor: baseColors.black,
    shadowOpacity: 0.12,
    shadowRadius: spacing.s1,
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
  level: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: commonPadding,
    borderTopLeftRadius: cardBorderRadius,
    borderTopRightRadius: cardBorderRadius,
  },
  column: { flex: 1, gap: spacing.s1, overflow: 'hidden' },
  names: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s2,
  },
  days: { textTransform: 'uppercase' },
  line: { height: 1 },
  upright: { width: 1 },
  buttons: { flexDirection: 'row' },
  button: {
    minHeight: spacing.s10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s1,
    paddingVertical: spacing.s1,
    borderRadius: cardBorderRadius,
  },
  halfButton: { flex: 1 },
  stackedButton: { alignSelf: 'stretch' },
  buttonText: { flexShrink: 1, textAlign: 'center' },
});
