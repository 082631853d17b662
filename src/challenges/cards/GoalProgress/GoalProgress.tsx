import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import type { GoalProgressView } from '@/challenges/model';
import { baseColors, spacing, windowSize } from '@/theme';
import { Carousel, ProgressBar } from '@/ui';

import { GoalProgressInfo } from '../GoalProgressInfo';
import { ProgressTitle } from '../ProgressTitle';

import { WithGoalProgressBase } from './useGoalProgress';

type Props = ViewProps<typeof WithGoalProgressBase>;

const getId = (name: string) => `goalProgress:id/${name}`;

const Bar = ({ percentage }: { percentage: number }) => (
  <ProgressBar
    height={spacing.s1}
    filledColor={baseColors.primary}
    filledPercentage={percentage}
    mainContainerStyle={styles.bar}
  />
);

/** One view of the goal: how far the period is, and how many periods are done. */
function Period({ view, ...props }: Props & { view: GoalProgressView }) {
  const { challengeId } = props;
  return (
    <View {...getAttributes('', getId('container'))} style={[styles.row, props.goalProgressStyle]}>
      <View {...getAttributes('', getId('containerInner'))} style={styles.columns}>
        <View {...getAttributes('', getId('infoWrapper'))} style={styles.column}>
          <GoalProgressInfo challengeId={challengeId} period={view} progressType="goal" />
          <Bar percentage={props.completedPercent} />
        </View>
        <View {...getAttributes('', getId('infoProgress'))} style={styles.column}>
          {props.isShowRightStats && (
            <View
              {...getAttributes('isShowRightStats', getId('isShowRightStats'))}
              style={styles.column}
            >
              <GoalProgressInfo
                challengeId={challengeId}
                period={view}
                isMemberPeriod
                isTotalRightStats
                isRightStats
              />
              <Bar percentage={props.filledTotalPeriods} />
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/** How far the member is with a goal. */
export const GoalProgress = WithGoalProgressBase(function GoalProgress(props) {
  const { progressList, isCurrentPeriod, separator = true } = props;
  const [first] = progressList;
  if (!first) return null;
  if (isCurrentPeriod) return <Period {...props} view={first} />;
  return (
    <>
      <ProgressTitle challengeId={props.challengeId} onPress={props.onPress} />
      <Carousel
        items={progressList}
        itemWidth={windowSize.width}
        separator={separator}
        onSnapToItem={props.onSlideChange}
        renderItem={({ item }) => (
          <View style={styles.slide}>
            <Period {...props} view={item} />
          </View>
        )}
      />
    </>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 114, justifyContent: 'center' },
  columns: { flexGrow: 1, flexDirection: 'row', gap: spacing.s4 },
  column: { flex: 1 },
  bar: { marginBottom: spacing.s3 },
  slide: {
    alignItems: 'center',
    paddingHorizontal: spacing.s3,
    paddingTop: spacing.s3,
    paddingBottom: spacing.s1,
  },
});
