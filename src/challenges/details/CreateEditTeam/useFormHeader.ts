import { useEffect, useLayoutEffect } from 'react';

import { useBackKey } from '@/core/hooks/useBackKey';
import { useLatest } from '@/core/hooks/useLatest';
import type { AppNavigation } from '@/core/navigationRef';
import { renderBackModalButton, renderTextButton } from '@/ui';

interface Form {
  navigation: AppNavigation;
  title: string;
  buttonLabel: string;
  /** There is something to lose. */
  isAskingAboutLiving: boolean;
  askToClose: () => void;
  save: () => void;
}

/** The form's title and buttons. The phone's own way back asks as the button does. */
export function useFormHeader(form: Form): void {
  const { navigation, title, buttonLabel, isAskingAboutLiving } = form;
  const latest = useLatest(form);
  useLayoutEffect(() => {
    navigation.setOptions({ title });
    renderBackModalButton(navigation, false, () => latest.current.askToClose());
    renderTextButton(navigation, buttonLabel, true, undefined, () => latest.current.save());
  }, [navigation, title, buttonLabel, latest]);
  useEffect(
    () => navigation.setOptions({ gestureEnabled: !isAskingAboutLiving }),
    [navigation, isAskingAboutLiving],
  );
  useBackKey(navigation, () => {
    form.askToClose();
    return true;
  });
}
