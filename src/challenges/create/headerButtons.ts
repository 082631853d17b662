import { useEffect } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { useLatest } from '@/core/hooks/useLatest';
import { renderBackModalButton, renderTextButton } from '@/ui';

/** The way on, at the right end of a step's bar. */
export function useNextButton(navigation: AppNavigation, text: string, onPress: () => void): void {
  const latest = useLatest(onPress);
  useEffect(
    () => renderTextButton(navigation, text, true, undefined, () => latest.current()),
    [latest, navigation, text],
  );
}

/** The way out of the wizard, in place of the step back. */
export function useCloseButton(navigation: AppNavigation, onClose: () => void): void {
  const latest = useLatest(onClose);
  useEffect(
    () => renderBackModalButton(navigation, false, () => latest.current()),
    [latest, navigation],
  );
}
