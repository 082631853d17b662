/*
 * Works out what a goal card shows and what its presses do. Whether the goal is set comes from the
 * store, while the tick and the memory of a press on this very card are local state; together they
 * decide between the plain card, the success card and no card.
 */
import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { languageHelper, pointsHelper } from '@/core/utils';
import { inSentence } from '@/i18n';
import { selectors, type Id, type RecommendedGoal } from '@/challenges/model';

import { toPlainText } from '../plainText';

import type { SetGoal } from './useGoalCardButton';
import type { ChooseGoal } from './usePersonalGoalsList';

export interface GoalItemProps {
  goal: RecommendedGoal;
  /** The goal's name. */
  challengeId: Id;
  setGoal?: SetGoal;
  chooseGoal?: ChooseGoal;
  isSetButtonDisabled: boolean;
  canShowSuccessCards: boolean;
  onboardingNewDesign?: boolean;
  isSettingStarterGoal?: boolean;
}

export const WithGoalItemBase = withLogic(function useGoalItem(props: GoalItemProps) {
  const { goal, challengeId, setGoal, chooseGoal, onboardingNewDesign } = props;
  const i18n = useTranslator();
  const isSetInStore = useAppSelector((state) =>
    selectors.isSetRecommendedGoal(state, challengeId),
  );
  // With isSettingStarterGoal this is false whatever the store says, so such a card is neither
  // hidden nor turned into a success card.
  const isSet = !props.isSettingStarterGoal && isSetInStore;
  const unit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const [checked, setChecked] = useState(false);
  /** One that was set elsewhere is hidden, not announced. */
  const [isSetHere, setSetHere] = useState(false);
  const isSuccess = isSetHere && isSet && props.canShowSuccessCards;
  const bonus = pointsHelper.formatPoints(goal.potentialBonusPoints ?? 0, unit);

  const onSetPress: SetGoal = (recommended, isSetAlready, setChallengeId) => {
    if (!setGoal) return;
    setGoal(recommended, isSetAlready, setChallengeId);
    // An undo leaves the flag up; isSuccess still falls once the store no longer holds the goal as
    // set.
    if (!isSetAlready) setSetHere(true);
  };
  return {
    isRestartGoal: useAppSelector((state) => selectors.isRestartGoal(state, goal.goalName)),
    isSmartModeGoal: Boolean(
      useAppSelector((state) => selectors.isSmartModeGoal(state, challengeId || goal.goalName)),
    ),
    instruction: toPlainText(goal.instruction),
    bonusText: `+${bonus} ${inSentence(i18n.t('bonus'))}`,
    allSetText: i18n.t('isAllSet'),
    undoLabel: i18n.t('undoLabel'),
    smartModeText: i18n.t('goalSmartMode.description'),
    hasLongTexts: languageHelper.isLongLanguage(),
    checked,
    isSuccess,
    isHidden: isSet && !isSuccess && !onboardingNewDesign,
    onSetPress,
    /** The button is off, but a press on it is answered. */
    onDisabledPress: () => onSetPress(goal, false),
    choose() {
      // The parent is told the coming value, since checked still holds the one of this render: an
      // unticked card reports isChecked true.
      chooseGoal?.(goal.starter, { goal, isChecked: !checked });
      setChecked(!checked);
    },
  };
});
