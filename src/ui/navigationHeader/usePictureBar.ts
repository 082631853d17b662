import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors } from '@/theme';

import { removeRightButton, renderBackButton, renderEllipsisButton } from './headerButtons';

interface Bar {
  navigation: AppNavigation;
  /** A picture lies under the bar. */
  isOverPicture: boolean;
  hasPicture: boolean;
  hasOptions: boolean;
  openOptions: () => void;
  /** In place of a step back. */
  onBack?: () => void;
}

/** The way back and the options of a page under a picture, in a colour that is seen on what lies there. */
export function usePictureBar(bar: Bar): void {
  const { navigation, isOverPicture, hasPicture, hasOptions } = bar;
  const goBack = useEffectEvent(() => (bar.onBack ?? navigation.goBack)());
  const openOptions = useEffectEvent(() => bar.openOptions());
  useEffect(() => {
    const color = isOverPicture ? baseColors.white : baseColors.secondary;
    navigation.setOptions({
      headerTransparent: hasPicture,
      headerTintColor: color,
      headerStyle: { backgroundColor: isOverPicture ? 'transparent' : baseColors.white },
    });
    renderBackButton(navigation, () => goBack(), color);
    if (hasOptions) {
      renderEllipsisButton(navigation, () => openOptions(), color);
    } else removeRightButton(navigation);
  }, [hasOptions, hasPicture, isOverPicture, navigation]);
}
