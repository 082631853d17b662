import { useEffect, type ReactNode } from 'react';

import { closeScreen } from '@/core/closeScreen';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useLatest } from '@/core/hooks/useLatest';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useTimers } from '@/core/utils/timers';
import {
  LEFT_TITLE,
  removeRightButton,
  renderBackButton,
  renderTextButton as drawTextButton,
} from '@/ui';

import type { UnsavedChanges } from '../UnsavedChangesWrapper';

export interface ProfileEditorContainerProps
  extends ScreenProps, Pick<UnsavedChanges, 'hasChanges' | 'showAlert'> {
  /** The page's title. */
  subtitle: string;
  /** Checks the form and sends it; it may find that there is nothing to send yet. */
  onSave: () => void;
  isSaving: boolean;
  /** The save has succeeded, so that the editor can close. */
  isSaved: boolean;
  isLoading: boolean;
  /** Where nothing has come that could be edited: asks for it again. */
  onRetry?: () => void;
  /** Stands above the form. */
  disclaimer?: string;
  /** Whether the header has a button to save. */
  renderTextButton?: boolean;
  children?: ReactNode;
}

export const WithProfileEditorContainerBase = withLogic(function useProfileEditorContainer(
  props: ProfileEditorContainerProps,
) {
  const { navigation, route, hasChanges, isSaved, renderTextButton = true } = props;
  const canSave = renderTextButton && !props.onRetry;
  const i18n = useTranslator();
  const { setTimeout } = useTimers();

  const close = () => closeScreen({ navigation, route });
  const leave = () => {
    // What is on its way needs no question.
    if (hasChanges && !props.isSaving) props.showAlert(close, () => latest.current.onSave());
    else close();
  };
  // The member answers the question later.
  const latest = useLatest(props);

  const save = useEffectEvent(props.onSave);
  const goBack = useEffectEvent(leave);
  useEffect(() => {
    if (canSave) {
      // Right of a title in the middle, some languages' button would lie over it.
      navigation.setOptions(LEFT_TITLE);
      drawTextButton(navigation, i18n.t('save'), true, undefined, () => save());
    } else removeRightButton(navigation);
    renderBackButton(navigation, () => goBack());
  }, [canSave, i18n, navigation]);
  // The phone's own ways back lose no changes either.
  useBackKey(navigation, () => {
    leave();
    return true;
  });
  useEffect(() => navigation.setOptions({ gestureEnabled: !hasChanges }), [hasChanges, navigation]);

  const closeSoon = useEffectEvent(() => void setTimeout(close));
  useEffect(() => {
    if (isSaved) closeSoon();
  }, [isSaved]);

  return {};
});
