import { StackActions } from '@react-navigation/native';

import { goBack, type AppNavigation } from '@/core/navigationRef';

interface StackState {
  key: string;
  routes: { key: string; params?: object }[];
}

/** A stack's navigation; a caller may hand over less. */
type DialogNavigation = AppNavigation & {
  getState?: () => StackState;
  dispatch?: (action: object) => void;
};

/**
 * Prepares, before a button's action runs, the closing of the dialog after it. As a rule that is one
 * back step, so an action that steps back itself leaves the form below too. An action that has opened
 * another screen or dialog keeps it.
 */
export function prepareClose(navigation: DialogNavigation, dialogKey?: string): () => void {
  const before = navigation.getState?.().routes;
  if (!before || !dialogKey) return () => navigation.goBack();
  const place = before.findIndex(({ key }) => key === dialogKey);
  // The navigation of a screen further down would step back there, under the open dialog.
  if (place < 0) return goBack;

  return () => {
    const { key: stack, routes } = navigation.getState!();
    const top = routes.at(-1)!;
    const now = routes.find(({ key }) => key === dialogKey);
    if (!now) {
      // Gone already: one step more, unless the action went further down or the tabs are next.
      if (place > 1 && top.key === before[place - 1]!.key) navigation.goBack();
    } else if (now.params !== before[place]!.params) {
      // The action has opened another dialog, which took over this route.
    } else if (now === top) navigation.goBack();
    else navigation.dispatch?.({ ...StackActions.pop(), target: stack, source: dialogKey });
  };
}
