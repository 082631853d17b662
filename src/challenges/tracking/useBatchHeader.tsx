import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { windowSize } from '@/theme';
import { removeRightButton, renderCloseModalImage, renderTextButton, Text } from '@/ui';

interface Header {
  title: string;
  buttonText: string;
  isButtonVisible: boolean;
  onPress: () => void;
}

/** The header of a screen that gathers changes: a cross, and a button once there is something to hand on. */
export function useBatchHeader(navigation: AppNavigation, header: Header): void {
  const { title, buttonText, isButtonVisible, onPress } = header;
  const press = useEffectEvent(onPress);
  useEffect(() => {
    // The month or the day stands at the title's end, so a long title goes on in a second line.
    const headerTitle = () => (
      <Text role="heading" size="mdBold" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    );
    navigation.setOptions({ title, headerTitle });
    renderCloseModalImage(navigation);
  }, [navigation, title]);
  useEffect(() => {
    if (!isButtonVisible) removeRightButton(navigation);
    else renderTextButton(navigation, buttonText, true, undefined, () => press());
  }, [buttonText, isButtonVisible, navigation]);
}

/** What a button beside the title takes. */
const SIDE = 84;

const styles = StyleSheet.create({
  title: { maxWidth: windowSize.width - 2 * SIDE, textAlign: 'center' },
});
