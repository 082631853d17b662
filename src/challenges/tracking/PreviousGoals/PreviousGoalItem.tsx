import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { selectors, services, type Id } from '@/challenges/model';
import { DATE_FORMATS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Text, TouchableItem } from '@/ui';

interface Props {
  challengeId: Id;
  navigation: AppNavigation;
  onPress: (challengeId: Id) => void;
}

const ICON_SIZE = 32;

export const WithPreviousGoalItemBase = withLogic(function usePreviousGoalItem({
  challengeId,
}: Props) {
  const i18n = useTranslator();
  const goal = useAppSelector((state) => selectors.getChallengeObject(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const { challengeType = '', challengeDeadline = '', progress } = goal ?? {};
  const ended = isRestartGoal
    ? i18n.t('weeklyGoalEnded')
    : `${challengeType && i18n.t(challengeType.toLowerCase())} ${i18n.t('endedOn')}`;
  const num = progress?.overallUserTotalPercentage;
  return {
    goal,
    dateString: `${ended} ${services.helper.formatDay(challengeDeadline, DATE_FORMATS.monthFullDayShortYearFull)}`,
    achievedString: num === undefined ? undefined : i18n.t('achievedOfGoal', { num }),
  };
});

/** A goal that is over, and how much of it the member has achieved. */
export const PreviousGoalItem = memo(
  WithPreviousGoalItemBase(function PreviousGoalItem(props) {
    const { goal, navigation, challengeId, dateString, achievedString } = props;
    if (!goal) return null;
    const small = { size: 'smRegular', color: baseColors.grey40 } as const;
    return (
      <TouchableItem
        navigation={navigation}
        accessibleElement
        accessibilityTag={`previousGoal/${challengeId}`}
        separator
        hasShadow={false}
        onPressSingle={() => props.onPress(challengeId)}
        innerContainerStyle={styles.row}
        imageAreaStyle={styles.icon}
        imageInnerComponent={
          <cards.GoalIcon goal={goal} size={ICON_SIZE} onPersonalGoalCard navigation={navigation} />
        }
      >
        <View style={styles.texts}>
          <Text size="mdBold" numberOfLines={1}>
            {goal.challengeName}
          </Text>
          <cards.WeeklyGoalTag challengeId={challengeId} />
          <Text {...small}>{dateString}</Text>
          {achievedString ? <Text {...small}>{achievedString}</Text> : null}
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s2,
    paddingHorizontal: commonPadding,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  texts: { flex: 1, gap: 2 },
});
