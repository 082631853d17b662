import { useEffect } from 'react';
import { StatusBar } from 'react-native';

import { STATUS_BAR_STYLE } from '@/core/constants';
import type { AppNavigation } from '@/core/navigationRef';

/** Light signs in the phone's status bar, as long as the screen is the one that shows. */
export function useLightStatusBar(navigation: AppNavigation, isOn: boolean): void {
  useEffect(() => {
    if (!isOn) return;
    const light = () => StatusBar.setBarStyle(STATUS_BAR_STYLE.LIGHT);
    const dark = () => StatusBar.setBarStyle(STATUS_BAR_STYLE.DARK);
    if (navigation.isFocused()) light();
    const ends = [navigation.addListener('focus', light), navigation.addListener('blur', dark)];
    return () => {
      ends.forEach((end) => end());
      dark();
    };
  }, [isOn, navigation]);
}
