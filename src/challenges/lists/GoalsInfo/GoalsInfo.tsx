/*
 * Draws the head of the goal gallery: title, description, the goals already set and a link to
 * earlier ones. The texts and the link's handler come from the hook, which also loads the goals;
 * the goals to draw come from the owner.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { SetGoalCardSection } from './SetGoalCardSection';
import { WithGoalsInfoBase } from './useGoalsInfo';

/**
 * One shared array, so that a missing goals prop gives the same reference on each drawing.
 */
const NONE: never[] = [];

/** The head of the goal gallery: what the member has set already. */
export const GoalsInfo = WithGoalsInfoBase(function GoalsInfo(props) {
  // The section is left out when goals is empty, since it would otherwise fall back to the goals
  // in the store. It gets loadChallenges={false} because the hook of this component already
  // requests them.
  const { goals = NONE, navigation } = props;
  return (
    <View style={[styles.box, props.containerStyle]}>
      <Text role="heading" size="xxxlBold">
        {props.title}
      </Text>
      <Text color={baseColors.grey40} style={styles.description}>
        {props.descriptionOne}
      </Text>
      {goals.length > 0 && (
        <SetGoalCardSection
          goals={goals}
          navigation={navigation}
          iconSize={spacing.s7}
          loadChallenges={false}
        />
      )}
      <Button
        type="text"
        size="medium"
        label={props.previousGoalsText}
        icon={
          <Icon name="angle-right" type="light" size={spacing.s4} color={baseColors.secondary} />
        }
        buttonContent={styles.linkContent}
        onPress={props.openPreviousGoals}
        style={styles.link}
      />
      <View style={layoutStyle.separator} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: { paddingHorizontal: commonPadding, paddingTop: spacing.s1 },
  description: { marginTop: spacing.s1, marginBottom: spacing.s3 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0, marginBottom: spacing.s1 },
  linkContent: { flexDirection: 'row-reverse' },
});
