import { StyleSheet, View } from 'react-native';

import { BRAND_COLOR } from '@/core/constants';
import { brandColorMaker } from '@/core/utils/color';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { withBonusMarkBase } from './useBonusMark';

const ICON_NAME = 'check';
const ICON_SIZE = 14;

/** What reading, watching or an achievement earns, with a check once it is earned. */
export const BonusMark = withBonusMarkBase(function BonusMark(props) {
  if (!props.hasReward) return null;
  const { primary, warnLightest } = baseColors;
  const shade = (lightness: number) => brandColorMaker(primary, lightness) ?? primary;
  const backgroundColor = props.isAchievement ? warnLightest : shade(BRAND_COLOR.LIGHT_SHADE);
  return (
    <View style={[styles.row, props.containerStyle]}>
      <View style={[styles.chip, props.labelStyle, { backgroundColor }]}>
        {props.icon}
        <Text size="smMedium" color={shade(BRAND_COLOR.DARK_SHADE)} style={props.textStyle}>
          {props.bonusLabel}
        </Text>
      </View>
      {props.isRead && (
        <Icon name={ICON_NAME} type="regular" size={ICON_SIZE} color={baseColors.success} />
      )}
      {props.isRead && props.showBonusText && (
        <Text size="smRegular" color={baseColors.grey40} style={styles.note}>
          {props.earnedBonusText}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    paddingHorizontal: spacing.s1,
    paddingVertical: 2,
    borderRadius: spacing.s0,
  },
  note: { flexShrink: 1 },
});
