import { useEffect } from 'react';

import { components as challenges } from '@/challenges/components';
import { useAppDispatch } from '@/core/state';

import { setStartTime } from '../../actions';
import { FIREBASE_NAMES } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';

/** The gallery of goals, after the survey has told which ones suit the member. */
export function RecommendedGoals({ navigation }: StepProps) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(setStartTime(FIREBASE_NAMES.setGoals)), [dispatch]);
  return <challenges.PersonalGoals navigation={navigation} isOnboarding />;
}
