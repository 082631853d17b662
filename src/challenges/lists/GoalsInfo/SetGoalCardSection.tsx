/*
 * Lists goals as cards with two separate press areas, one that opens the goal and one that asks
 * before deleting it. The hook chooses which goals to list and supplies both handlers; this
 * component passes the pressed goal back to them. Nothing is removed here: a card goes when the
 * goals from the hook no longer contain it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { accessibilityHelper } from '@/core/utils';
import { components as cards } from '@/challenges/cards';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WithSetGoalCardSectionBase } from './useSetGoalCardSection';

const { getAttributes } = accessibilityHelper;

/** The goals that the member has set, each of which can be opened and deleted. */
export const SetGoalCardSection = WithSetGoalCardSectionBase(function SetGoalCardSection(props) {
  // iconSize is the large size unless the owner asks for another, as the gallery head does with a
  // smaller one.
  const { navigation, iconSize = spacing.s11, iconStyle } = props;
  return (
    <View style={props.style}>
      {props.goals.map((goal) => {
        // The id is the key, so it must be unique within the list; the name serves for the label
        // and the test id, where a repeat does not disturb the drawing.
        const { challengeId, challengeName } = goal;
        return (
          <cards.Card.Container key={challengeId} containerStyle={styles.frame}>
            <View style={styles.row}>
              <Pressable
                {...getAttributes(challengeName, `setGoalContainer:id/${challengeName}`, 'button')}
                onPress={() => props.openGoal(goal)}
                style={({ pressed }) => [styles.goal, pressed && styles.pressed]}
              >
                <cards.GoalIcon
                  goal={goal}
                  challengeId={challengeId}
                  style={iconStyle}
                  size={iconSize}
                  navigation={navigation}
                />
                <View style={styles.texts}>
                  <Text size="mdMedium">{challengeName}</Text>
                  <cards.WeeklyGoalTag challengeId={challengeId} />
                  <cards.BonusChallengeMark challengeId={challengeId} hasBottomMargin={false} />
                </View>
              </Pressable>
              <Pressable
                {...getAttributes(
                  props.i18n.t('remove'),
                  `trashBtn:id/${challengeName}`,
                  'button',
                  true,
                )}
                onPress={() => props.confirmDeletion(goal)}
                style={({ pressed }) => [styles.trash, pressed && styles.pressed]}
              >
                <Icon name="trash-alt" type="light" size={spacing.s3} color={baseColors.grey40} />
              </Pressable>
            </View>
          </cards.Card.Container>
        );
      })}
    </View>
  );
});

/**
 * flex: 1 on the goal gives it all the width the fixed trash square leaves, so the whole rest of
 * the row opens the goal. The inner flex: 1 on the texts keeps a long name from pushing the trash
 * out.
 */
const styles = StyleSheet.create({
  frame: { minHeight: 0 },
  // The trash stands beside what opens the goal, so that one press never does both.
  row: { flexDirection: 'row', alignItems: 'center' },
  goal: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: spacing.s3 },
  texts: { flex: 1, marginLeft: spacing.s3 },
  trash: {
    width: spacing.s10,
    height: spacing.s10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
