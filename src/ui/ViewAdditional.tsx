import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { SmallLink } from './SmallLink';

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
export const ViewAdditional = ({ text, number, textStyle, ...link }: ViewAdditionalProps) => (
  <SmallLink
    {...link}
    text={`${text} ${number || ''}`}
    size="xsBold"
    hitSlop={spacing.s3}
    textStyle={[textStyle, { color: baseColors.secondary }]}
  />
);
