/*
 * Puts a back button and a "create" button into the navigation bar of the screen that calls it.
 * They are set again only when navigation or the translator changes.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { Translator } from '@/i18n';
import { baseColors, spacing } from '@/theme';
import { Icon, renderBackButton, renderTextButton, Text } from '@/ui';

interface Props {
  navigation: AppNavigation;
  i18n: Translator;
  onCreate: () => void;
}

export function useBarButtons({ navigation, i18n, onCreate }: Props): void {
  // Calls the newest onCreate, so the effect need not list it and a new callback does not rebuild
  // the bar.
  const create = useEffectEvent(onCreate);
  // A layout effect runs before the screen is painted, so the bar is not first seen without its
  // buttons.
  useLayoutEffect(() => {
    const { secondary } = baseColors;
    const content = (
      <View style={styles.content}>
        <Icon name="plus" type="regular" size={spacing.s3} color={secondary} />
        <Text size="mdMedium" color={secondary} allowFontScaling={false}>
          {i18n.t('create')}
        </Text>
      </View>
    );
    renderBackButton(navigation);
    // The arrow function drops whatever the press passes along; onCreate expects no arguments.
    renderTextButton(navigation, content, true, secondary, () => create());
  }, [navigation, i18n]);
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
