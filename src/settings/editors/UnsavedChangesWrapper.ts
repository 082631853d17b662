import { useCallback, useState } from 'react';

import { Alert } from '@/core/alert';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';

/** What an editor gets to guard what the member has changed. */
export interface UnsavedChanges {
  hasChanges: boolean;
  /** Told by the editor: true at each change, false once all is saved. */
  hasUnsavedChanges: (hasChanges: boolean) => void;
  /** Asks what to do with the changes. */
  showAlert: (onDiscard: () => void, onSave: () => void) => void;
}

/** The outermost layer of every editor: leaving it with unsaved changes asks first. */
export const WithUnsavedChangesWrapper = withLogic(function useUnsavedChanges(
  _: ScreenProps,
): UnsavedChanges {
  const i18n = useTranslator();
  const [hasChanges, setChanges] = useState(false);
  return {
    hasChanges,
    hasUnsavedChanges: setChanges,
    showAlert: useCallback(
      (onDiscard, onSave) =>
        Alert.alert?.(i18n.t('editorAlert.title'), i18n.t('editorAlert.text'), [
          { text: i18n.t('editorAlert.discardChanges'), isDangerButton: true, onPress: onDiscard },
          { text: i18n.t('editorAlert.saveAndContinue'), isPrimary: true, onPress: onSave },
        ]),
      [i18n],
    ),
  };
});
