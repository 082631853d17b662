import { useLayoutEffect, type ComponentType } from 'react';

import type { CreateChallengeStep } from '@/challenges/model';
import { IS_SMALL_SCREEN } from '@/theme';
import { LEFT_TITLE, renderBackButton } from '@/ui';

import { CreateChallengeActivities } from '../Activities';
import { CreateChallengeFinalize } from '../Finalize';
import type { StepProps } from '../nextScreens';
import { CreateChallengeAdditional } from '../steps/CreateChallengeAdditional';
import { CreateChallengeCategory } from '../steps/CreateChallengeCategory';
import { CreateChallengeCategoryQuantity } from '../steps/CreateChallengeCategoryQuantity';
import { CreateChallengeFrequency } from '../steps/CreateChallengeFrequency';
import { CreateChallengeImage } from '../steps/CreateChallengeImage';
import { CreateChallengeInvite } from '../steps/CreateChallengeInvite';
import { CreateChallengePersonalGoal } from '../steps/CreateChallengePersonalGoal';
import { CreateChallengeStartDateAndDuration } from '../steps/CreateChallengeStartDateAndDuration';
import { CreateChallengeTeamSize } from '../steps/CreateChallengeTeamSize';
import { CreateChallengeType } from '../steps/CreateChallengeType';
import { CreateChallengeUnitType } from '../steps/CreateChallengeUnitType';

import { WithCreateChallengeBase } from './useCreateChallenge';

const COMPONENTS: Partial<Record<CreateChallengeStep, ComponentType<StepProps>>> = {
  personalGoal: CreateChallengePersonalGoal,
  teamSize: CreateChallengeTeamSize,
  type: CreateChallengeType,
  frequency: CreateChallengeFrequency,
  unitType: CreateChallengeUnitType,
  category: CreateChallengeCategory,
  activities: CreateChallengeActivities,
  categoryQuantity: CreateChallengeCategoryQuantity,
  date: CreateChallengeStartDateAndDuration,
  image: CreateChallengeImage,
  finalize: CreateChallengeFinalize,
  additional: CreateChallengeAdditional,
  department: CreateChallengeInvite,
  region: CreateChallengeInvite,
};

/** One step on the way to a new goal or challenge; each lies above the one before it. */
export const CreateChallenge = WithCreateChallengeBase(function CreateChallenge(props) {
  const { navigation, onPress, onClose, step, title, challengeType, challengeTypeTitle } = props;
  useLayoutEffect(() => {
    // In the middle of a small screen it would lie under the button of a long word.
    navigation.setOptions({ headerShown: true, title, ...(IS_SMALL_SCREEN && LEFT_TITLE) });
    renderBackButton(navigation);
  }, [navigation, title]);
  const Step = COMPONENTS[step] ?? CreateChallengePersonalGoal;
  return (
    <Step {...{ navigation, onPress, onClose, step, title, challengeType, challengeTypeTitle }} />
  );
});
