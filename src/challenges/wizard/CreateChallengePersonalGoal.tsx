import { useRef } from 'react';

import type { ScreenProps } from '@/core/navigationRef';
import { components as lists, services, type PersonalGoalsHandle } from '@/challenges/lists';

/** The goal gallery as a screen of its own. */
export function CreateChallengePersonalGoal({ navigation }: ScreenProps) {
  const gallery = useRef<PersonalGoalsHandle>(null);
  const create = () => {
    if (gallery.current?.isDisabledSetting) gallery.current.showAlert();
    else services.openCreateChallenge('unitType', null, navigation);
  };
  return (
    <lists.PersonalGoals
      navigation={navigation}
      onCreate={create}
      onRef={(handle) => {
        gallery.current = handle;
      }}
    />
  );
}
