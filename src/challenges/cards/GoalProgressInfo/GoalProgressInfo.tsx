import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, spacing } from '@/theme';
import { Image, Text } from '@/ui';

import { pictures } from '../pictures';
import { UpdatingText } from '../UpdatingText';

import { WithGoalProgressInfoBase } from './useGoalProgressInfo';

type Props = ViewProps<typeof WithGoalProgressInfoBase>;

const getId = (name: string) => `goalProgress:id/${name}`;

const Heading = ({ text, isCentred }: { text?: string; isCentred?: boolean }) => (
  <Text
    size="xsMedium"
    color={baseColors.grey40}
    style={[styles.heading, isCentred && styles.centred]}
  >
    {text?.toLocaleUpperCase()}
  </Text>
);

function GoalValues(props: Props) {
  const { isTotalTeamChallenge, pointsPeriodValue } = props;
  const [number, numberId] = isTotalTeamChallenge
    ? [props.getGoalPointsString, 'goalPointsString']
    : [props.pointsRowTitleText, 'pointsRowTitle'];
  const addition = isTotalTeamChallenge
    ? getAttributes(props.averageTitle, `averageTitle:id/${props.averageTitle}`)
    : getAttributes('pointsPeriodValue', `pointsPeriodValue:id/${pointsPeriodValue}`);
  return (
    <View {...getAttributes('', getId('pointsContainer'))}>
      <View
        {...getAttributes('', getId('pointsWrapperInner'))}
        style={[styles.values, !props.isRightStats && styles.margin]}
      >
        <Text size="lgBold" testID={`${numberId}:id/${number}`}>
          {number}
        </Text>
        <Text size="smRegular" color={baseColors.grey40} testID={addition.testID}>
          {isTotalTeamChallenge ? props.averageTitle : pointsPeriodValue}
        </Text>
      </View>
    </View>
  );
}

function Score(props: Props) {
  if (props.isUpdating) {
    return (
      <View {...getAttributes('competitionPointsString', getId('competitionPointsString'))}>
        <UpdatingText size="mdRegular" />
      </View>
    );
  }
  return (
    <View {...getAttributes('', getId('competitionInfo'))} style={styles.score}>
      <Image source={pictures.scoreArrow} style={styles.arrow} />
      <Heading isCentred text={props.competitionScoreTitle} />
      <View style={styles.values}>
        <Text size="lgBold">{props.getCompetitionPointsString}</Text>
        <Text size="smRegular">{props.getPointsUnit}</Text>
      </View>
    </View>
  );
}

/** A heading over one line of values: how far a goal is, or the score in a competition. */
export const GoalProgressInfo = WithGoalProgressInfoBase(function GoalProgressInfo(props) {
  if (props.isCompetition) return <Score {...props} />;
  if (!props.isGoal) return null;
  return (
    <View {...getAttributes('', getId('goalInfo'))} style={styles.goal}>
      <View {...getAttributes('', getId('pointsWrapper'))}>
        <Heading text={props.goalPeriodTitle} />
        {props.isUpdating ? (
          <UpdatingText size="mdRegular" />
        ) : props.isRowVisible ? (
          <GoalValues {...props} />
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  goal: { flex: 1, justifyContent: 'flex-end', paddingBottom: spacing.s1 },
  heading: { letterSpacing: 0.5 },
  centred: { textAlign: 'center' },
  values: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: spacing.s0,
  },
  margin: { marginRight: spacing.s1 },
  score: { alignItems: 'center', gap: 2 },
  arrow: { width: 16, height: 14, borderRadius: 0 },
});
