import { StyleSheet, type TextStyle } from 'react-native';

import { appFonts, baseColors } from '@/theme';

import { Button } from '../Button';

import { BOTTOM_BTN_STYLES, BUTTON_HEIGHT } from './useInfoModal';

interface Props {
  label: string;
  onPress: () => void;
  testID?: string;
  disabled?: boolean;
  isLast?: boolean;
  labelStyle?: TextStyle;
}

/** A text over the whole width of the dialog, under a hairline. */
export function DialogButton({ label, onPress, testID, disabled, isLast, labelStyle }: Props) {
  return (
    <Button
      type="text"
      size="medium"
      activeOpacity={0.2}
      testID={testID}
      label={label}
      onPress={onPress}
      disabled={disabled}
      style={[styles.button, { borderColor: baseColors.grey80 }, isLast && BOTTOM_BTN_STYLES]}
      textStyle={[appFonts.mdRegular, { color: baseColors.secondary }, labelStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: BUTTON_HEIGHT,
    borderWidth: 0,
    borderTopWidth: 1,
    borderRadius: 0,
    backgroundColor: baseColors.white,
    // The kit dims a button that is out of use; here the label alone says so.
    opacity: 1,
  },
});
