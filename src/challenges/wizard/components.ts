import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  CreateChallenge: notBuilt,
  CreateChallengePersonalGoal: lazy(
    () => import('./CreateChallengePersonalGoal'),
    'CreateChallengePersonalGoal',
  ),
  EditChallengeImage: notBuilt,
};
