import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { brandColorMaker } from '@/core/utils/color';
import { BRAND_COLOR } from '@/core/constants';
import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface TagProps {
  label?: string;
  chipStyle?: StyleProp<ViewStyle>;
  chipTextStyle?: StyleProp<TextStyle>;
}

/** A small label in two shades of the company's colour. */
export function Tag({ label, chipStyle, chipTextStyle }: TagProps) {
  const shade = (lightness: number) => brandColorMaker(baseColors.primary, lightness) ?? undefined;
  return (
    <View style={[styles.chip, { backgroundColor: shade(BRAND_COLOR.LIGHT_SHADE) }, chipStyle]}>
      <Text size="mdMedium" style={[{ color: shade(BRAND_COLOR.DARK_SHADE) }, chipTextStyle]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s1,
    paddingVertical: spacing.s0,
    borderRadius: spacing.s0,
  },
});
