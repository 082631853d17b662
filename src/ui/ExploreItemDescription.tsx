import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

interface Props {
  text?: string;
  textStyles?: StyleProp<TextStyle>;
}

/** The description on an explore card. */
export const ExploreItemDescription = ({ text, textStyles }: Props) =>
  text ? (
    <Text
      size="smRegular"
      color={baseColors.grey40}
      numberOfLines={2}
      style={[styles.text, textStyles]}
    >
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({ text: { marginTop: spacing.s0 } });
