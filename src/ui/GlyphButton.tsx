import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';

interface Props {
  name: string;
  type: string;
  size: number;
  color: string;
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const SMALLEST_TARGET = 44;

/** A small glyph that acts on a press, whose target reaches beyond it. */
export function GlyphButton({ name, type, size, color, label, onPress, testID, style }: Props) {
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={Math.max(0, (SMALLEST_TARGET - size) / 2)}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    >
      <Icon name={name} type={type} size={size} color={color} />
    </Pressable>
  );
}
