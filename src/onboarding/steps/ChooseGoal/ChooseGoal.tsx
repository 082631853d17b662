/*
 * Draws the step for choosing first goals out of the props that its logic hook prepares. The body
 * is a placeholder, a failure notice with a retry, or the list of goals, whose ticks go back
 * through chooseGoal. The two footer buttons either set the ticked goals or put the step off.
 */
import { StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Button, LoadingFailed, SkeletonContent, SkeletonRect } from '@/ui';

import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';

import { WithChooseGoalBase } from './useChooseGoal';

const ITEMS_QUANTITY = 3;
const ITEM_HEIGHT = 133;
const SUBTITLE_WIDTH = 250;
/**
 * The padding is taken off on both sides: a window 390 wide with a padding of 16 would give 358.
 * It is worked out once, when the module loads.
 */
const CARD_WIDTH = windowSize.width - 2 * commonPadding;

/**
 * The index will do as a key because the number of placeholders is fixed and they never change
 * places.
 */
const Placeholders = () =>
  Array.from({ length: ITEMS_QUANTITY }, (_, index) => (
    <SkeletonContent key={index} width={CARD_WIDTH} height={ITEM_HEIGHT} style={styles.placeholder}>
      <SkeletonRect width={CARD_WIDTH} height={ITEM_HEIGHT} />
    </SkeletonContent>
  ));

/** First goals, to tick and to set together. */
export const ChooseGoal = WithChooseGoalBase(function ChooseGoal(props) {
  const { isFernwise, isSetting } = props;
  // Loading is checked before failure, so a retry swaps the notice for placeholders. The footer
  // stays in all three states, which lets the member choose later even when no goals could be
  // loaded.
  return (
    <OnboardingInfoScreen
      navigation={props.navigation}
      title={props.title}
      bodyText={props.subtitle}
      textContainerStyle={styles.subtitle}
      onboardingNewDesign={!isFernwise}
      goalsPageNew
      hasPadding={false}
      customBody={
        props.isLoadingStarterGoals ? (
          <Placeholders />
        ) : props.hasFailed ? (
          <LoadingFailed onRetry={props.loadGoals} />
        ) : (
          <challenges.PersonalGoalsList
            starterGoals={props.starterGoals}
            chooseGoal={props.chooseGoal}
            isSettingStarterGoal
            onboardingNewDesign={!isFernwise}
          />
        )
      }
      customButtons={
        <View style={[styles.footer, { backgroundColor: baseColors.white }]}>
          <Button
            testID="chooseGoal:id/continue"
            fullWidth
            label={props.continueBtnLabel}
            isLoading={isSetting}
            disabled={props.isButtonDisabled}
            onPress={props.onSetStarterGoals}
          />
          <Button
            testID="chooseGoal:id/later"
            fullWidth
            type="outlined"
            label={props.skipBtnLabel}
            onPress={props.onLater}
          />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  subtitle: { width: SUBTITLE_WIDTH, alignSelf: 'center' },
  placeholder: { marginHorizontal: commonPadding, marginVertical: spacing.s1 },
  footer: { gap: spacing.s2 },
});
