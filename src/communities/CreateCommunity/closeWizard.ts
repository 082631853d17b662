import { StackActions } from '@react-navigation/native';

import { navigationRef, type RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

interface Route {
  name: string;
  params?: object;
}

/** The first step is a route of its own; each of the others lies in a stack that was opened for it. */
const isStep = ({ name, params }: Route) =>
  name === ROUTES.createCommunity() ||
  (name === ROUTES.createFlow() &&
    (params as RouteParams | undefined)?.screen === ROUTES.createCommunity());

/** Takes every step of the wizard away, and what was opened over them. Answers whether there was one. */
export function closeWizard(): boolean {
  const root = navigationRef.getRootState();
  const first = root?.routes.findIndex(isStep) ?? -1;
  if (!root || first < 1) return false;
  navigationRef.dispatch({ ...StackActions.pop(root.routes.length - first), target: root.key });
  return true;
}
