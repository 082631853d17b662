import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';

import { SmallLink } from './SmallLink';

export interface ViewAllButtonProps {
  text?: string;
  /** A count behind the text. */
  number?: number | string;
  onPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
  touchableStyling?: StyleProp<ViewStyle>;
  testID?: string;
}

export const WithViewAllButtonBase = withLogic(function useViewAllButton({
  text,
  number,
}: ViewAllButtonProps) {
  const i18n = useTranslator();
  return { text: `${text || i18n.t('viewAllButton')} ${number || ''}` };
});

/** The small text button of a section: "View all 12". */
export const ViewAllButton = WithViewAllButtonBase(function ViewAllButton(props) {
  return (
    <SmallLink
      text={props.text}
      size="smMedium"
      hitSlop={12}
      onPress={props.onPress}
      touchableStyling={props.touchableStyling}
      textStyle={props.textStyles}
      testID={props.testID}
    />
  );
});
