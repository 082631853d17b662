import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { baseColors, spacing } from '@/theme';

import { dimmed } from './press';
import { Text } from './Text';

export interface ViewAdditionalProps {
  text: string;
  /** A count behind the text. */
  number?: number | string;
  onPress?: () => void;
  touchableStyling?: StyleProp<ViewStyle>;
  /** Cannot change the link's colour. */
  textStyle?: StyleProp<TextStyle>;
}

/** A small link to the rest of a list. */
export const ViewAdditional = (props: ViewAdditionalProps) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={spacing.s3}
    onPress={props.onPress}
    style={({ pressed }) => [styles.row, props.touchableStyling, pressed && dimmed]}
  >
    <Text size="xsBold" style={[props.textStyle, { color: baseColors.secondary }]}>
      {`${props.text} ${props.number || ''}`}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginRight: 0 },
});
