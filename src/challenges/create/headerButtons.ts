import { useEffect } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { renderBackModalButton, renderTextButton } from '@/ui';

/** The way on, at the right end of a step's bar. */
export function useNextButton(navigation: AppNavigation, text: string, onPress: () => void): void {
  const press = useEffectEvent(onPress);
  useEffect(
    () => renderTextButton(navigation, text, true, undefined, () => press()),
    [navigation, text],
  );
}

/** The way out of the wizard, in place of the step back. */
export function useCloseButton(navigation: AppNavigation, onClose: () => void): void {
  const press = useEffectEvent(onClose);
  useEffect(() => renderBackModalButton(navigation, false, () => press()), [navigation]);
}
