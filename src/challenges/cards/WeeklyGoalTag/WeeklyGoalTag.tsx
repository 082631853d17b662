/*
 * Draws a small picture or icon with a grey subtitle beside it, taking its flags and texts from
 * the logic hook.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing, syncIconSize } from '@/theme';
import { Icon, Image, Text } from '@/ui';

import { pictures } from '../pictures';

import { withWeeklyGoalTagBase } from './useWeeklyGoalTag';

export const smartModeIcon = pictures.smartMode;

const Label = ({ text }: { text: string }) => (
  <Text size="smRegular" color={baseColors.grey40} style={styles.label}>
    {text}
  </Text>
);

/** Marks a goal that starts again every week, or whose weekly target follows the member's activity. */
export const WeeklyGoalTag = withWeeklyGoalTagBase(function WeeklyGoalTag(props) {
  // Smart mode is asked first, so a goal with both flags shows only that label. With neither flag
  // the row is still drawn, empty but with the caller's containerStyle, so any margin in it keeps
  // its space.
  return (
    <View style={[styles.row, props.containerStyle]}>
      {props.isSmartModeGoal ? (
        <>
          <Image source={smartModeIcon} style={styles.picture} />
          <Label text={props.smartGoalSubtitle} />
        </>
      ) : props.isRestartGoal ? (
        <>
          <Icon name="sync" type="regular" size={syncIconSize} color={baseColors.primary} />
          <Label text={props.weeklyGoalSubtitle} />
        </>
      ) : null}
    </View>
  );
});

/**
 * The shrinking label lets a long subtitle wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 14, height: 14 },
  label: { marginLeft: spacing.s0 + 2, flexShrink: 1 },
});
