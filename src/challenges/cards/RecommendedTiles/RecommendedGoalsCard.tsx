/*
 * Invites the member to set another personal goal and shows those already set. The logic half
 * counts the goals in the store and chooses the texts, and the view switches on isEmptyState
 * between a plain icon and the row of goals with a title. Views, presses on the body and presses
 * on the button are logged as separate events, and only the button navigates.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { GoalIconsSection } from './GoalIconsSection';
import { tileStyles } from './tileStyles';

const { CREATE_CHALLENGE_STEPS, MAX_PERSONAL_GOALS } = constants;

export const WithRecommendedGoalsCardBase = withLogic(function useRecommendedGoalsCard({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  // The same selector feeds GoalIconsSection, so the number in the title and the icons under it
  // agree.
  const setGoals = useAppSelector(selectors.getMyPersonalGoalsLimited);
  // The empty dependency list logs one view for each mount, not another whenever a goal is added
  // or removed.
  useEffect(() => tracker.logEvent('SetMoreGoalsTile_View'), []);
  // If the maximum were 3, two set goals would leave 1 and the singular heading, and one set goal
  // would leave 2 and the plural with that number. The card does not hide itself when nothing is
  // left; that rests with the caller.
  const availableGoalsCount = MAX_PERSONAL_GOALS - setGoals.length;
  const isEmptyState = !setGoals.length;
  return {
    isEmptyState,
    title:
      availableGoalsCount === 1
        ? i18n.t('personal_goal.carousel.heading_singular')
        : i18n.t('personal_goal.carousel.heading_plural', { number: availableGoalsCount }),
    description: i18n.t(isEmptyState ? 'goalsCard.emptyStateTitle' : 'recommendedCardDesc'),
    buttonLabel: i18n.t('personal_goal.carousel.action_text'),
    // React Native gives a touch to the innermost pressable, so a press on the button logs the
    // action and not this event as well.
    onBodyPress: () => tracker.logEvent('SetMoreGoalsTile_ClickBody'),
    onActionPress: () => {
      tracker.logEvent('SetMoreGoalsTile_ClickAction');
      // The step tells the creation route that a personal goal is wanted.
      const params = { step: CREATE_CHALLENGE_STEPS.personalGoal };
      navigateFrom(navigation, ROUTES.createChallenge(), params);
    },
  };
});

/** The place of a goal that the member may still set. */
export const RecommendedGoalsCard = WithRecommendedGoalsCardBase(
  function RecommendedGoalsCard(props) {
    // The title with the count belongs to the filled state only; an empty card makes do with the
    // icon and its description.
    return (
      <Pressable
        // It leads nowhere; only its button does.
        accessible={false}
        tabIndex={-1}
        onPress={props.onBodyPress}
        style={[tileStyles.box, styles.box, { borderColor: baseColors.grey70 }]}
      >
        {props.isEmptyState ? (
          <Icon name="bullseye-arrow" type="fa" size={spacing.s5} color={baseColors.grey70} />
        ) : (
          <>
            <GoalIconsSection
              navigation={props.navigation}
              iconSize={spacing.s7}
              iconStyle={styles.icon}
            />
            <Text size="lgMedium" style={tileStyles.centred}>
              {props.title}
            </Text>
          </>
        )}
        <Text style={tileStyles.centred}>{props.description}</Text>
        <Button
          type="outlined"
          size="medium"
          testID="recommendedGoals:id/set"
          label={props.buttonLabel}
          onPress={props.onActionPress}
        />
      </Pressable>
    );
  },
);

/**
 * A least height and not a fixed one, so longer translations can still stretch the card.
 */
const styles = StyleSheet.create({
  box: { minHeight: 312 },
  icon: { marginHorizontal: spacing.s1 },
});
