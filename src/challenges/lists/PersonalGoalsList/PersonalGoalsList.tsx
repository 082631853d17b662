/*
 * Draws one GoalItem for each goal the hook picks. The goalName serves both as list key and as the
 * id by which the card finds its goal in the store.
 */
import { GoalItem } from './GoalItem';
import { WithPersonalGoalsListBase } from './usePersonalGoalsList';

/** Recommended goals, one under another. */
export const PersonalGoalsList = WithPersonalGoalsListBase(function PersonalGoalsList(props) {
  return props.items.map((goal) => (
    <GoalItem
      key={goal.goalName}
      goal={goal}
      challengeId={goal.goalName}
      setGoal={props.setGoal}
      chooseGoal={props.chooseGoal}
      isSetButtonDisabled={props.isSetButtonDisabled}
      canShowSuccessCards={props.canShowSuccessCards}
      onboardingNewDesign={props.onboardingNewDesign}
      isSettingStarterGoal={props.isSettingStarterGoal}
    />
  ));
});
