import { Switch as NativeSwitch } from 'react-native';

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
  return (
    <NativeSwitch
      {...rest}
      {...BROWSER}
      value={Boolean(value)}
      onValueChange={onValueChange}
      trackColor={{ false: grey70, true: secondary }}
      ios_backgroundColor={grey70}
      thumbColor={white}
      hitSlop={8}
    />
  );
}

// The preview's switch has a colour of its own for the knob of a switch that is on.
const BROWSER = { activeThumbColor: baseColors.white } as object;
