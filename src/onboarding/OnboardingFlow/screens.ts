import { StackActions } from '@react-navigation/native';

import { closeSteps } from '@/core/closeScreen';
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

/** Closes all pages of the walk, and nothing else. */
export const closeFlow = (): void => closeSteps([ROUTES.onboarding(), ROUTES.onboardingFlow()]);
