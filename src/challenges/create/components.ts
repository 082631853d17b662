import { lazy } from '@/ui/lazy';

const wizard = lazy(() => import('./CreateChallenge'), 'CreateChallenge');

export const components = {
  // Screens
  CreateChallenge: wizard,
  CreateChallengePersonalGoal: wizard,
  EditChallengeImage: lazy(() => import('./EditChallengeImage'), 'EditChallengeImage'),
};
