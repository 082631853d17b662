/*
 * Shows the gallery of personal goals as a wizard step and decides what its create action does.
 * The gallery leaves its handle with holdGallery, and create asks that handle whether to go on or
 * to have the gallery show its own alert.
 */
import { useLayoutEffect, useRef } from 'react';

import { withLogic } from '@/core/logic';
import { components as lists, type PersonalGoalsHandle } from '@/challenges/lists';
import { constants } from '@/challenges/model';

import type { StepProps } from '../nextScreens';

export const WithCreateChallengePersonalGoalBase = withLogic(
  function useCreateChallengePersonalGoal({ onPress }: StepProps) {
    const gallery = useRef<PersonalGoalsHandle>(null);
    return {
      holdGallery(handle: PersonalGoalsHandle | null) {
        gallery.current = handle;
      },
      create() {
        // With no handle held the step goes on; just a handle whose isDisabledSetting is set stops
        // it.
        if (gallery.current?.isDisabledSetting) gallery.current.showAlert();
        else onPress({ id: constants.CREATE_CHALLENGE_ITEM_IDS.personalGoal });
      },
    };
  },
);

/** The goal gallery, from which a member goes on to a goal of their own. */
export const CreateChallengePersonalGoal = WithCreateChallengePersonalGoalBase(
  function CreateChallengePersonalGoal({ navigation, create, holdGallery }) {
    useLayoutEffect(() => navigation.setOptions({ headerShadowVisible: false }), [navigation]);
    return <lists.PersonalGoals navigation={navigation} onCreate={create} onRef={holdGallery} />;
  },
);
