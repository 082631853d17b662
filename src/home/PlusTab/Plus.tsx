import { Animated, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Icon } from '@/ui';

const PLUS_ICON_SIZE = spacing.s9;

interface Props {
  onPress: () => void;
  /** May hold animated values. */
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
}

/** The round button of the create menu. */
export const Plus = ({ onPress, style }: Props) => (
  <Animated.View style={style}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={useTranslator().t('menu')}
      testID="tab:id/plus"
      onPress={onPress}
      style={[styles.circle, { backgroundColor: baseColors.primary }]}
    >
      <Icon name="plus" type="light" size={spacing.s5} color={baseColors.white} />
    </Pressable>
  </Animated.View>
);

const styles = StyleSheet.create({
  circle: {
    width: PLUS_ICON_SIZE,
    height: PLUS_ICON_SIZE,
    borderRadius: PLUS_ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
