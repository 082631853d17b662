/*
 * Puts the title and the buttons of the form into the navigation bar and guards the other ways out
 * of the screen.
 */
import { useEffect, useLayoutEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useBackKey } from '@/core/hooks/useBackKey';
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
  // The buttons call the handlers of the latest render through these two. The effect below can
  // thus leave them out of its dependencies and doesn't set the bar anew on each key typed.
  const close = useEffectEvent(form.askToClose);
  const save = useEffectEvent(form.save);
  useLayoutEffect(() => {
    navigation.setOptions({ title });
    renderBackModalButton(navigation, false, () => close());
    renderTextButton(navigation, buttonLabel, true, undefined, () => save());
  }, [navigation, title, buttonLabel]);
  // A swipe back would leave without asking, so it is off while there is something to lose.
  useEffect(
    () => navigation.setOptions({ gestureEnabled: !isAskingAboutLiving }),
    [navigation, isAskingAboutLiving],
  );
  // True reports the key press as handled, so that the screen isn't left before the question is
  // answered.
  useBackKey(navigation, () => {
    form.askToClose();
    return true;
  });
}
