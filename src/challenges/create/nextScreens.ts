import type { AppNavigation } from '@/core/navigationRef';
import { constants, type CreateChallengeStep, type NewChallenge } from '@/challenges/model';

const {
  CHALLENGE_REQUIREMENTS,
  CHALLENGE_TYPES,
  CREATE_CHALLENGE_DEFAULT_PROPS,
  CREATE_CHALLENGE_ITEM_IDS: ITEMS,
  CREATE_CHALLENGE_STEPS: STEPS,
  FREQUENCY,
} = constants;

/** What a step hands over once the member has made a valid choice. */
export interface WizardChoice {
  id: keyof typeof ITEMS;
  data?: NewChallenge;
}

/** What each step gets of the wizard. */
export interface StepProps {
  navigation: AppNavigation;
  onPress: (choice: WizardChoice) => void;
  /** Leaves the wizard; what was chosen so far is kept. */
  onClose: () => void;
  step: CreateChallengeStep;
  title: string;
  /** "goal" or "challenge", as sentences take it. */
  challengeType: string;
  challengeTypeTitle: string;
}

interface NextScreen {
  /** The step that follows. */
  step?: CreateChallengeStep;
  /** What the new challenge takes in place of the choice's own data. */
  getData?: () => NewChallenge;
  /** An operation of the wizard's. */
  action?: 'discard' | '_finish';
}

/** Where each choice leads. */
export const NEXT_SCREENS_CONFIG: Partial<Record<WizardChoice['id'], NextScreen>> = {
  [ITEMS.personalGoal]: {
    step: STEPS.frequency,
    getData: CREATE_CHALLENGE_DEFAULT_PROPS.personalGoal,
  },
  [ITEMS.teamSize]: { step: STEPS.type },
  [ITEMS.goal]: {
    step: STEPS.frequency,
    getData: () => ({ type: CHALLENGE_TYPES.goal, requirement: CHALLENGE_REQUIREMENTS.combo }),
  },
  [ITEMS.competition]: {
    step: STEPS.unitType,
    getData: () => ({
      type: CHALLENGE_TYPES.competition,
      requirement: CHALLENGE_REQUIREMENTS.all,
      frequency: FREQUENCY.total,
    }),
  },
  [ITEMS.frequency]: { step: STEPS.unitType },
  [ITEMS.category]: { step: STEPS.category },
  [ITEMS.activities]: { step: STEPS.activities },
  [ITEMS.categorySelected]: { step: STEPS.categoryQuantity },
  [ITEMS.categoryCompetitionSelected]: { step: STEPS.date },
  [ITEMS.activitiesSelected]: { step: STEPS.date },
  [ITEMS.categoryQuantity]: { step: STEPS.date },
  [ITEMS.date]: { step: STEPS.image },
  [ITEMS.image]: { step: STEPS.finalize },
  [ITEMS.finalize]: {},
  [ITEMS.department]: { step: STEPS.type },
  [ITEMS.region]: { step: STEPS.type },
  [ITEMS.discard]: { action: 'discard' },
  [ITEMS.created]: { action: '_finish' },
};
