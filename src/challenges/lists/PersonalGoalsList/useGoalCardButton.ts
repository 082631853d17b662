import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { selectors, type Id, type RecommendedGoal } from '@/challenges/model';

/** Sets a recommended goal; one that is set is taken back by the id of what was made from it. */
export type SetGoal = (
  goal: RecommendedGoal | undefined,
  isSet: boolean,
  setChallengeId?: Id,
) => void;

export interface GoalCardButtonProps {
  /** The name of the recommended goal. */
  challengeId: Id;
  onPress?: SetGoal;
  /** In place of the button's own texts. */
  successLabel?: string;
  type?: 'text';
  /** While pressed; 0.5 draws a button that is off. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const WithGoalCardBase = withLogic(function useGoalCardButton({
  challengeId,
  successLabel,
  onPress,
}: GoalCardButtonProps) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getRecommendedGoal(state, challengeId));
  const isSet = useAppSelector((state) => selectors.isSetRecommendedGoal(state, challengeId));
  const setChallengeId = useAppSelector((state) =>
    selectors.getSetRecommendedChallengeIdByName(state, challengeId),
  );
  const isSetting = useAppSelector((state) => selectors.isSettingPersonalGoal(state, challengeId));
  const isUnsetting = useAppSelector((state) =>
    selectors.isDeletingChallenge(state, setChallengeId ?? ''),
  );
  const isLoading = isSetting || isUnsetting;
  const [hasEnded, setEnded] = useState(false);
  useRequestEnd(isLoading, () => setEnded(true));
  return {
    label: successLabel ?? i18n.t(isSet ? 'goal_set' : 'set_this_goal'),
    isLoading,
    isFadeInText: hasEnded && !isLoading,
    press: () => onPress?.(challenge, isSet, setChallengeId),
  };
});
