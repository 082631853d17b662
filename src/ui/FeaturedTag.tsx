import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface FeaturedTagProps {
  showTag?: boolean;
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A small chip over the picture of something that the programme promotes. */
export const FeaturedTag = ({ showTag, text, containerStyle, textStyle }: FeaturedTagProps) =>
  showTag ? (
    <View style={[styles.chip, { backgroundColor: baseColors.primary }, containerStyle]}>
      <Text
        size="xsBold"
        numberOfLines={1}
        maxFontSizeMultiplier={1.715}
        color={baseColors.white}
        style={textStyle}
      >
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s1,
    paddingVertical: 2,
    borderRadius: spacing.s0,
  },
});
