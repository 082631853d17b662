import { CommonActions, StackActions } from '@react-navigation/native';

import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import type { FlowParams } from './types';

/** Opens a page of the walk above everything else, whatever lies on the page that asks. */
export function openStep(params: FlowParams): void {
  const root = navigationRef.getRootState();
  if (!root) return;
  const page = { screen: ROUTES.onboarding(), params };
  navigationRef.dispatch({
    ...StackActions.push(ROUTES.onboardingFlow(), page),
    target: root.key,
  });
}

const FLOW_ROUTES: string[] = [ROUTES.onboarding(), ROUTES.onboardingFlow()];

/** Closes all pages of the walk, and nothing else. */
export function closeSteps(): void {
  const root = navigationRef.getRootState();
  if (!root) return;
  const routes = root.routes.filter(({ name }) => !FLOW_ROUTES.includes(name));
  if (!routes.length || routes.length === root.routes.length) return;
  const state = { ...root, routes, index: routes.length - 1 };
  navigationRef.dispatch({ ...CommonActions.reset(state as never), target: root.key });
}
