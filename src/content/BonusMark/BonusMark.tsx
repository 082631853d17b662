/*
 * Draws the bonus label as a coloured pill, with a check mark and, on request, a text once the
 * bonus is earned. `WithBonusMarkBase` works out the label, the earned flag and the text from the
 * item, and this view adds colours and layout.
 */
import { StyleSheet, View } from 'react-native';

import { BRAND_COLOR } from '@/core/constants';
import { brandColorMaker } from '@/core/utils/color';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WithBonusMarkBase } from './useBonusMark';

/** A pill that tells what something pays; nothing where it pays nothing. */
export const BonusMark = WithBonusMarkBase(function BonusMark(props) {
  const { label, isEarned, isAchievement, showBonusText } = props;
  // An empty label hides the check mark and the earned text too, even when `isEarned` is true.
  if (!label) return null;
  // Both shades come from the theme's primary colour, so pill and text follow it; a null from the
  // maker becomes undefined, which leaves the colour unset.
  const shade = (lightness: number) => brandColorMaker(baseColors.primary, lightness) ?? undefined;
  const backgroundColor = isAchievement ? baseColors.warnLightest : shade(BRAND_COLOR.LIGHT_SHADE);
  return (
    <View style={[styles.row, props.containerStyle]}>
      <View style={[styles.pill, { backgroundColor }, props.labelStyle]}>
        {props.icon}
        <Text size="smBold" color={shade(BRAND_COLOR.DARK_SHADE)} style={props.textStyle}>
          {label}
        </Text>
      </View>
      {isEarned && (
        <Icon name="check-circle" type="solid" size={spacing.s4} color={baseColors.success} />
      )}
      {isEarned && showBonusText && <Text size="smRegular">{props.earnedText}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s0,
    borderRadius: spacing.s4,
  },
});
