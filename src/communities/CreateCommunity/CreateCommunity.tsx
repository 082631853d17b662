import { useLayoutEffect, type ComponentType } from 'react';

import { LEFT_TITLE } from '@/ui';

import { CREATE_COMMUNITY_STEPS } from '../constants';

import { CreateCommunityDescription } from './CreateCommunityDescription';
import { CreateCommunityImage } from './CreateCommunityImage';
import { CreateCommunityJoin } from './CreateCommunityJoin';
import { CreateCommunityName } from './CreateCommunityName';
import type { StepProps } from './nextScreens';
import { WithCreateCommunityBase } from './useCreateCommunity';

const COMPONENTS: Partial<Record<string, ComponentType<StepProps>>> = {
  [CREATE_COMMUNITY_STEPS.communityName]: CreateCommunityName,
  [CREATE_COMMUNITY_STEPS.joinExisting]: CreateCommunityJoin,
  [CREATE_COMMUNITY_STEPS.communityDescription]: CreateCommunityDescription,
  [CREATE_COMMUNITY_STEPS.image]: CreateCommunityImage,
};

/** One step on the way to a new community; each lies above the one before it. */
export const CreateCommunity = WithCreateCommunityBase(function CreateCommunity(props) {
  const { navigation, title, step } = props;
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: true, title, ...LEFT_TITLE });
  }, [navigation, title]);
  const Step = COMPONENTS[step ?? CREATE_COMMUNITY_STEPS.communityName] ?? CreateCommunityName;
  return <Step navigation={navigation} onPress={props.onPress} clear={props.clear} />;
});
