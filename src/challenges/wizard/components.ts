import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  CreateChallenge: notBuilt,
  CreateChallengePersonalGoal: notBuilt,
  EditChallengeImage: notBuilt,
};
