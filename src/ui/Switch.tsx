import { Switch as NativeSwitch } from 'react-native';

import { hexToRgba } from '@/core/utils/color';
import { baseColors } from '@/theme';

export interface SwitchProps {
  value?: boolean;
  /** Asks the caller to turn `value` over. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** On or off, as `value` says. */
export function Switch({ value = false, onValueChange, ...rest }: SwitchProps) {
  const { white, grey70, secondary } = baseColors;
  // Android draws a switch that is out of use like any other.
  const on = rest.disabled ? hexToRgba(secondary, 0.4) : secondary;
  return (
    <NativeSwitch
      {...rest}
      {...BROWSER}
      value={Boolean(value)}
      onValueChange={onValueChange}
      trackColor={{ false: grey70, true: on }}
      ios_backgroundColor={grey70}
      thumbColor={white}
      hitSlop={8}
    />
  );
}

// The preview's switch has a colour of its own for the knob of a switch that is on.
const BROWSER = { activeThumbColor: baseColors.white } as object;
