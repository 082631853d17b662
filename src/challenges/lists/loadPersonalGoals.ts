import { actions } from '@/challenges/model';

/** The goals that the member pursues, those of a grace period among them. */
export const loadPersonalGoals = () =>
  actions.getPersonalGoalsAndChallenges({
    isSolo: 1,
    isEnded: 0,
    isUnstarted: 0,
    isCompleted: undefined,
  });
