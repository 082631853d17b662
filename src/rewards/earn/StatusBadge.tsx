/*
 * Draws one status icon centred on a circle in the status's palette colour.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon } from '@/ui';

import type { StatusIcon } from './statusIcons';

interface Props extends StatusIcon {
  /**
   * The circle's diameter; the icon keeps its own size, spacing.s2, whatever is given here.
   */
  size: number;
  /**
   * Comes last in the style array, so it wins over the circle's own size and colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** A white icon in a coloured circle. */
export const StatusBadge = ({ iconName, type, color, size, style }: Props) => (
  <View
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: baseColors[color] },
      style,
    ]}
  >
    <Icon name={iconName} type={type} size={spacing.s2} color={baseColors.white} />
  </View>
);

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
