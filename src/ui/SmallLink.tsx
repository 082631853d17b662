import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { baseColors } from '@/theme';

import { dimmed } from './press';
import { Text, type TextProps } from './Text';

interface Props {
  text?: string;
  size: TextProps['size'];
  /** How far around it a press counts. */
  hitSlop: number;
  onPress?: () => void;
  touchableStyling?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A word or two that lead to the rest of something. */
export const SmallLink = ({ text, size, touchableStyling, textStyle, ...press }: Props) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, touchableStyling, pressed && dimmed]}
  >
    <Text size={size} color={baseColors.secondary} style={textStyle}>
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
