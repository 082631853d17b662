/*
 * Holds the state and rules of the goal gallery. It loads the recommendations, builds the tabs
 * from them and turns a press on a goal into a set or a delete, as long as the limit allows. The
 * limit is checked against the goals in the store, so a goal set or deleted elsewhere counts as
 * well. An owner can read the limit and show the alert through the handle, and is told when the
 * last free place is filled.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

import { Alert } from '@/core/alert';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { hasSucceeded } from '@/core/request';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { actions, constants, selectors, services } from '@/challenges/model';
import { selectors as onboarding } from '@/onboarding';
import type { Tab } from '@/ui';

import type { SetGoal } from '../PersonalGoalsList';

const { MAX_PERSONAL_GOALS } = constants;
/**
 * The id of the first tab. It is not a category, so it becomes an undefined slug for the list.
 */
const TOP = 'top';

export interface PersonalGoalsHandle {
  readonly isDisabledSetting: boolean;
  showAlert: () => void;
}

export interface PersonalGoalsProps {
  navigation: AppNavigation;
  /** Begins a goal of the member's own. */
  onCreate?: () => void;
  /** Gets the handle, and null once the gallery is gone. */
  onRef?: (handle: PersonalGoalsHandle | null) => void;
  onAllGoalsSet?: () => void;
  isOnboarding?: boolean;
}

/** What the insurer's edition pays for the first goal. */
function useEarnPointsText(hasGoals: boolean) {
  const i18n = useTranslator();
  const isFernwise = useAppSelector(core.isFernwise);
  const isLoading = useAppSelector(selectors.isLoadingChallenges);
  const { externalRewardName, externalRewardPoints, isEarned } = useAppSelector(
    onboarding.getSetGoalsAdditionals,
  );
  // Both the name and the points must be present: 0 points or an empty name hide the text.
  const isShown = isFernwise && externalRewardName && externalRewardPoints && !isEarned;
  if (!isShown || hasGoals || isLoading) return undefined;
  return {
    start: i18n.t('setGoals.earnPointsText.start'),
    centre: ` ${externalRewardPoints} ${externalRewardName} `,
    end: i18n.t('setGoals.earnPointsText.end'),
  };
}

export const WithPersonalGoalsBase = withLogic(function usePersonalGoals(
  props: PersonalGoalsProps,
) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(core.getCurrentUserId);
  const isFernwise = useAppSelector(core.isFernwise);
  const goals = useAppSelector(selectors.getMyPersonalGoals);
  const goalTabs = useAppSelector(selectors.getRecommendedGoalsTabs);
  const isSettingRecommendedGoals = useAppSelector(selectors.isSettingPersonalGoals);
  const isLoadingGoals = useAppSelector(selectors.isLoadingRecommendedGoals);
  const isLoadingChallenges = useAppSelector(selectors.isLoadingRecommendedChallenges);
  const [hasFailed, setFailed] = useState(false);
  // Rebuilt when the edition changes, which makes the effect below load again from the other
  // source. The failure flag is set only after the answer, so an earlier failure stands until
  // then.
  const loadGoals = useCallback(async () => {
    const load = isFernwise ? actions.getChallengeRecommendations : actions.getRecommendedGoals;
    setFailed(!hasSucceeded(await dispatch(load())));
  }, [dispatch, isFernwise]);
  useEffect(() => void loadGoals(), [loadGoals]);

  const [chosenTab, setChosenTab] = useState<Tab['id']>(TOP);
  const tabs: Tab[] = [
    { id: TOP, label: i18n.t('recommended') },
    ...goalTabs.map(({ id, label }) => ({ id: id ?? '', label })),
  ];
  // The chosen tab may vanish when the tabs load anew; the first one then takes over. It is always
  // there, as TOP is put in before the loaded tabs.
  const selectedTab = tabs.find(({ id }) => id === chosenTab) ?? tabs[0]!;

  const hasAllGoalsSet = goals.length >= MAX_PERSONAL_GOALS;
  // A request under way counts as a goal already taken. With a limit of 3 and 2 goals held,
  // setting is disabled while the third is being saved; with 1 held it is not.
  const isDisabledSetting =
    hasAllGoalsSet || (isSettingRecommendedGoals && goals.length >= MAX_PERSONAL_GOALS - 1);

  const showAlert = () =>
    Alert.alert?.(
      i18n.t('personalGoal.all_goals.errorHeading'),
      i18n.t('personalGoal.all_goals.error'),
    );

  // Keeps the onRef of the first drawing, so an inline function from the owner does not make the
  // effect send null and a new handle each time.
  const [onRef] = useState(() => props.onRef);
  const isDisabled = useEffectEvent(() => isDisabledSetting);
  const tell = useEffectEvent(showAlert);
  // isDisabledSetting is a getter, so the owner reads the present value and not the one at mount.
  useEffect(() => {
    onRef?.({
      get isDisabledSetting() {
        return isDisabled();
      },
      showAlert: () => tell(),
    });
    return () => onRef?.(null);
  }, [onRef]);

  const finish = useEffectEvent(() => props.onAllGoalsSet?.());
  // Starts at the present state, so opening the gallery with all goals set does not count as
  // finishing.
  const hadAllGoalsSet = useRef(hasAllGoalsSet);
  // Fires only on the step from below the limit to it. Going from 3 goals to 2 and back to 3 calls
  // finish again. The ref must be updated after the comparison.
  useEffect(() => {
    if (hasAllGoalsSet && !hadAllGoalsSet.current) finish();
    hadAllGoalsSet.current = hasAllGoalsSet;
  }, [hasAllGoalsSet]);

  // isSet is the state before the press: a set goal is deleted by the id of the challenge made
  // from it, any other is created. Without that id, or without a user, nothing is sent.
  const onSetPersonalGoal: SetGoal = (goal, isSet, setChallengeId) => {
    if (isSet) {
      if (setChallengeId) void dispatch(actions.deleteChallenge(setChallengeId));
    } else if (goal && userId !== null) {
      const body = services.helper.formatGoalForSetting(goal, userId);
      // The last argument is true only if the member holds no goal yet.
      void dispatch(actions.setGoal(body, true, !goals.length));
    }
  };
  const setGoal: SetGoal = (goal, isSet, setChallengeId) => {
    // Drops presses while a goal is being saved, since goals.length does not count that one yet.
    if (isSettingRecommendedGoals) return;
    // At the limit a set goal can still be taken back; only a new one gets the alert.
    if (isDisabledSetting && !isSet) showAlert();
    else onSetPersonalGoal(goal, isSet, setChallengeId);
  };

  return {
    i18n,
    goals,
    tabs,
    selectedTab,
    slug: selectedTab.id === TOP ? undefined : String(selectedTab.id),
    isDisabledSetting,
    isLoadingTabs: isLoadingGoals || isLoadingChallenges,
    /** There is nothing to choose from, not even of an earlier load. */
    hasFailed: hasFailed && !goalTabs.length,
    loadGoals: () => void loadGoals(),
    earnPointsText: useEarnPointsText(goals.length > 0),
    setGoal,
    tabSelected({ id }: Tab) {
      tracker.setCurrentScreen(`PersonalGoals.${id}`);
      setChosenTab(id);
    },
  };
});
