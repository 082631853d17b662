import type { AppNavigation } from '@/core/navigationRef';
import { createEntityNavigatorRightButtonStyle } from '@/theme';
import { renderTextButton } from '@/ui';

/** The way on, at the right end of a step's bar. */
export const renderNextButton = (
  navigation: AppNavigation,
  text: string,
  onPress: () => void,
): void =>
  renderTextButton(
    navigation,
    text,
    true,
    createEntityNavigatorRightButtonStyle.buttonColor,
    onPress,
  );
