import { useEffect, useLayoutEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { isAndroid, STATUS_BAR_STYLE } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, overlays, spacing } from '@/theme';
import { removeRightButton, renderBackButton, renderEllipsisButton } from '@/ui';

const { DARK, LIGHT } = STATUS_BAR_STYLE;
const line = { borderBottomWidth: 1 };

interface Bar {
  navigation: AppNavigation;
  hasOptions: boolean;
  openOptions: () => void;
  /** The title has passed under the bar. */
  isNavBarWhite: boolean;
}

/** The screen's bar: white buttons on dark discs over the picture, coloured ones on white. */
export function useNavigationBar({
  navigation,
  hasOptions,
  openOptions,
  isNavBarWhite,
}: Bar): void {
  const [isFocused, setFocused] = useState(true);
  useEffect(() => {
    const subscriptions = [
      navigation.addListener('focus', () => setFocused(true)),
      navigation.addListener('blur', () => {
        setFocused(false);
        StatusBar.setBarStyle(DARK);
      }),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [navigation]);

  const open = useEffectEvent(openOptions);
  const isOverPicture = !isNavBarWhite && isFocused;
  useLayoutEffect(() => {
    const color = isOverPicture ? baseColors.white : baseColors.secondary;
    const disc = isOverPicture ? styles.disc : styles.plain;
    navigation.setOptions({
      headerTransparent: true,
      // A long title would lie under the buttons of a small phone.
      headerTitleContainerStyle: { maxWidth: '62%' },
      headerStyle: isNavBarWhite
        ? { backgroundColor: baseColors.white, ...line, borderBottomColor: baseColors.grey70 }
        : { backgroundColor: 'transparent', borderBottomWidth: 0 },
    });
    if (isFocused) StatusBar.setBarStyle(isNavBarWhite ? DARK : LIGHT);
    renderBackButton(navigation, undefined, color, [disc, isAndroid && styles.android]);
    if (hasOptions) {
      renderEllipsisButton(navigation, () => open(), color, undefined, undefined, disc);
    } else removeRightButton(navigation);
  }, [navigation, hasOptions, isOverPicture, isNavBarWhite, isFocused]);
  useEffect(() => () => StatusBar.setBarStyle(DARK), []);
}

const SIZE = 40;
const round = {
  width: SIZE,
  height: SIZE,
  minHeight: SIZE,
  borderRadius: spacing.s5,
  marginHorizontal: spacing.s3,
  paddingHorizontal: 0,
} as const;

const styles = StyleSheet.create({
  disc: { ...round, backgroundColor: overlays.shade },
  plain: round,
  android: { marginLeft: spacing.s3 - 10 },
});
