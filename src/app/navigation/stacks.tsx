import { ROUTES } from '@/core/routes';

import {
  ANIMATION_ON,
  combine,
  dim,
  FADE,
  FULL_HEIGHT,
  HEADER_HIDDEN,
  NO_TITLE,
  SLIDE_FROM_RIGHT,
} from './presentation';
import { AUTH_ROUTES, ROOT_ROUTES } from './routeTables';
import { createStack } from './Stack';
import { tabNavigator } from './tabs';

const fromRight = combine([SLIDE_FROM_RIGHT])();

/** The signed-out screens. */
export const authStack = createStack(AUTH_ROUTES, {
  presentation: 'modal',
  headerShown: true,
  ...fromRight,
});

export const OnboardingStackScreen = createStack(
  [
    ['onboarding', 'OnboardingFlow', HEADER_HIDDEN],
    ['activityTrackingModal', 'ActivityTrackingModal', HEADER_HIDDEN, dim(0.15), FADE],
  ],
  { headerShown: true, title: '', ...fromRight },
);

export const createStackScreen = createStack(
  [
    ['createCommunity', 'CreateCommunity', ANIMATION_ON],
    ['createChallenge', 'CreateChallenge', ANIMATION_ON, NO_TITLE],
  ],
  { headerShown: true, ...fromRight },
);

/** The signed-in tree: the five tabs, and above them the modal routes of every feature. */
export const RootStackScreen = createStack(
  ROOT_ROUTES,
  { presentation: 'modal', headerShown: false, ...FULL_HEIGHT },
  [
    { name: 'Main', component: tabNavigator, presentation: [HEADER_HIDDEN] },
    {
      name: ROUTES.createFlow(),
      component: createStackScreen,
      presentation: [HEADER_HIDDEN, SLIDE_FROM_RIGHT],
    },
    {
      name: ROUTES.onboardingFlow(),
      component: OnboardingStackScreen,
      presentation: [HEADER_HIDDEN, SLIDE_FROM_RIGHT],
    },
  ],
);
