/*
 * Keeps the member's ticks on the starter goals, sends the ticked ones and moves the flow on.
 * Ticks live in state, while refs hold what must outlast a render: the requests by goal name and
 * whether a press still waits for an answer. The first request to succeed calls goOn, which ends
 * the waiting; putting the step off ends it too.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { actions, selectors, services, type RecommendedGoal } from '@/challenges/model';
import { useLatest } from '@/core/hooks/useLatest';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCurrentUserId, isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import type { StepProps } from '../../OnboardingFlow/types';

/**
 * An unticked goal keeps its entry with isChecked false, which is why the chosen ones are filtered
 * out of the record.
 */
interface Choice {
  goal: RecommendedGoal;
  isChecked: boolean;
}

export const WithChooseGoalBase = withLogic(function useChooseGoal(props: StepProps) {
  const { step } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  const isSetting = Boolean(useAppSelector(selectors.isSettingPersonalGoals));
  // By their numbers, which an object keeps in ascending order.
  const [choices, setChoices] = useState<Record<number, Choice>>({});
  const chosen = Object.values(choices).filter(({ isChecked }) => isChecked);
  const starterGoals = useAppSelector(selectors.getStarterGoals);
  useEffect(() => tracker.logEvent('choose_a_goal_view'), []);
  // They come with the sign-in, unless that load has failed.
  const areGoalsMissing = useRef(!starterGoals.length);
  const loadGoals = useCallback(() => void dispatch(actions.getStarterGoals()), [dispatch]);
  useEffect(() => {
    // The ref keeps its value from the first render, so an empty answer does not set off another
    // load.
    if (areGoalsMissing.current) loadGoals();
  }, [loadGoals]);

  /** The goals that this step has set, or is setting: none is sent twice. */
  const sent = useRef(new Map<string, Promise<boolean>>());
  // Lets one press lead on once: goOn clears it, so further goals that succeed later, or after the
  // member chose to wait, change nothing.
  const isWaiting = useRef(false);
  const latest = useLatest(props);
  const goOn = (isSkipped: boolean) => {
    isWaiting.current = false;
    tracker.logEvent('choose_a_goal_later');
    latest.current.onNext(step, {}, isSkipped);
  };

  const setGoal = async (goal: RecommendedGoal, withToast: boolean) => {
    const body = services.helper.formatGoalForSetting(goal, userId!);
    const isSet = await dispatch(actions.setGoal(body, withToast));
    // A failed goal is forgotten, so the next press sends it again; one that succeeded stays and
    // is not repeated.
    if (!isSet) sent.current.delete(goal.goalName);
    return isSet;
  };
  return {
    isFernwise: useAppSelector(isFernwiseEdition),
    starterGoals,
    isLoadingStarterGoals: useAppSelector(selectors.isLoadingStarterGoals),
    hasFailed: useAppSelector(selectors.isStarterGoalsUnanswered) && !starterGoals.length,
    loadGoals,
    isSetting,
    isButtonDisabled: !chosen.length || isSetting,
    title: i18n.t('onboarding.starterGoals.title'),
    subtitle: i18n.t('onboarding.starterGoals.subtitle'),
    continueBtnLabel: i18n.t('continue'),
    skipBtnLabel: i18n.t('later'),
    chooseGoal(starter: number | undefined, choice: Choice) {
      setChoices((all) => ({ ...all, [starter ?? 0]: choice }));
    },
    onSetStarterGoals() {
      tracker.logEvent('choose_a_goal_continue');
      isWaiting.current = true;
      const goals = chosen.map(({ goal }) => goal);
      // One toast stands for all.
      const last = goals.filter(({ goalName }) => !sent.current.has(goalName)).at(-1);
      // The requests run side by side. With A already sent and B and C new, A's promise is reused,
      // B is sent silently and C brings the toast. If A had succeeded earlier, its promise leads
      // on without waiting for the others.
      for (const goal of goals) {
        const request = sent.current.get(goal.goalName) ?? setGoal(goal, goal === last);
        sent.current.set(goal.goalName, request);
        // The first goal that is set is enough to go on.
        void request.then((isSet) => isSet && isWaiting.current && goOn(false));
      }
    },
    onLater: () => goOn(true),
  };
});
