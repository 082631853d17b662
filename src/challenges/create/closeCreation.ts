import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { closeWizard } from '@/core/closeScreen';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

type State = NavigationState | PartialState<NavigationState>;

const focusedOf = ({ routes, index = routes.length - 1 }: State) => routes[index];

/** The wizard's first step may be the goal gallery of a tab, which the other steps lie over. */
function closeGallery(): boolean {
  const tabs = navigationRef.getRootState()?.routes.at(-1)?.state;
  const stack = tabs && focusedOf(tabs)?.state;
  if (!stack?.key || stack.routes.length < 2) return false;
  if (focusedOf(stack)?.name !== ROUTES.setPersonalGoal()) return false;
  navigationRef.dispatch({ ...StackActions.pop(), target: stack.key });
  return true;
}

/**
 * Takes the whole wizard away, with the gallery and the menu from which it was opened: the member is back
 * where they came from. Answers whether there was anything to close.
 */
export function closeCreation(): boolean {
  const isClosed = closeWizard(ROUTES.createChallenge(), [ROUTES.plusTabModal()]);
  return closeGallery() || isClosed;
}
