import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { withLogic } from '@/app/logic';
import { useTranslator } from '@/app/useTranslator';
import { baseColors } from '@/theme';

import { dimmed } from './press';
import { Text } from './Text';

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

function ViewAllButtonView(props: ViewAllButtonProps) {
  return (
    <Pressable
      testID={props.testID}
      accessibilityRole="button"
      hitSlop={12}
      onPress={props.onPress}
      style={({ pressed }) => [styles.row, props.touchableStyling, pressed && dimmed]}
    >
      <Text size="smMedium" color={baseColors.secondary} style={props.textStyles}>
        {props.text}
      </Text>
    </Pressable>
  );
}

/** The small text button of a section: "View all 12". */
export const ViewAllButton = WithViewAllButtonBase(ViewAllButtonView);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
