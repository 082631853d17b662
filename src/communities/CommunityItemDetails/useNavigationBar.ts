import { useEffect } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { useLatest } from '@/core/hooks/useLatest';
import { baseColors } from '@/theme';
import { removeRightButton, renderBackButton, renderEllipsisButton } from '@/ui';

interface Bar {
  navigation: AppNavigation;
  /** A picture lies under the bar. */
  isOverPicture: boolean;
  hasPicture: boolean;
  hasOptions: boolean;
  openOptions: () => void;
}

/** The way back and the options, in a colour that is seen on what lies under them. */
export function useNavigationBar(bar: Bar): void {
  const { navigation, isOverPicture, hasPicture, hasOptions } = bar;
  const latest = useLatest(bar);
  useEffect(() => {
    const color = isOverPicture ? baseColors.white : baseColors.secondary;
    navigation.setOptions({
      headerTransparent: hasPicture,
      headerTintColor: color,
      headerStyle: { backgroundColor: isOverPicture ? 'transparent' : baseColors.white },
    });
    renderBackButton(navigation, undefined, color);
    if (hasOptions) {
      renderEllipsisButton(navigation, () => latest.current.openOptions(), color);
    } else removeRightButton(navigation);
  }, [hasOptions, hasPicture, isOverPicture, latest, navigation]);
}
