/*
 * Shows one period of a goal, with a progress ring and the points earned above a section for each
 * date. The hook's status decides first: loading and failure each replace the whole screen, and
 * the period is drawn only when neither applies. Days then chooses between a single note for an
 * empty period and the sections by date.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as lists } from '@/challenges/lists';
import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, LoadingFailed, ScrollView, Text } from '@/ui';

import { DayActivities } from '../DayDetails';

import { WithGoalActivityHistoryDetailsBase } from './useGoalActivityHistoryDetails';

type Props = ViewProps<typeof WithGoalActivityHistoryDetailsBase>;

function Days(props: Props) {
  // Checked before the dates, so an empty period gets one note and not the same line under each
  // day.
  if (props.hasNoActivities) {
    return (
      <Text size="mdMedium" style={styles.nothing}>
        {props.emptyListText}
      </Text>
    );
  }
  // Logs are tested for being there, not for their length. getActivitiesForDate has to return
  // nothing for a date without activities, as an empty array would leave a heading with no note
  // below it.
  return props.arrayOfDatesInPeriod.map((date) => {
    const logs = props.getActivitiesForDate(date);
    return (
      <View key={date} testID={`goalPeriod:id/${date}`}>
        <Text
          role="heading"
          size="smBold"
          style={[styles.day, { backgroundColor: baseColors.grey85 }]}
        >
          {props.getFormattedDate(date)}
        </Text>
        {logs ? (
          <DayActivities logs={logs} />
        ) : (
          <Text size="smRegular" color={baseColors.grey40} style={styles.nothing}>
            {props.nothingTrackedText}
          </Text>
        )}
      </View>
    );
  });
}

/** One period of a goal, day by day. */
export const GoalActivityHistoryDetails = WithGoalActivityHistoryDetailsBase(
  function GoalActivityHistoryDetails(props) {
    const { navigation, title, status } = props;
    // Stands above the early returns because React needs the same hooks on every render; below
    // them it would be skipped while loading and then appear with the content. Until there is a
    // title the header is left alone.
    useEffect(() => {
      if (title) navigation.setOptions({ title });
    }, [navigation, title]);
    if (status === 'loading') return <BlockingLoading isLoading />;
    if (status === 'failed') return <LoadingFailed onRetry={props.retry} />;
    return (
      <ScrollView style={{ backgroundColor: baseColors.white }}>
        <View style={styles.heading}>
          <View style={styles.ring}>
            <lists.ChallengeProgressCircle
              fill={props.progressCircleValue}
              language={props.language}
            />
          </View>
          <View style={styles.points}>
            <Text size="smRegular" color={baseColors.grey40}>
              {props.earnedText}
            </Text>
            <Text size="lgBold">{props.pointsForPeriod}</Text>
            {props.ofTotalText ? (
              <Text size="smRegular" color={baseColors.grey40}>
                {props.ofTotalText}
              </Text>
            ) : null}
          </View>
        </View>
        <Days {...props} />
      </ScrollView>
    );
  },
);

/**
 * ring and points each take an equal half of the heading's width, whatever the length of the
 * points text.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s5 },
  ring: { flex: 1, alignItems: 'center' },
  points: { flex: 1, gap: 2 },
  day: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  nothing: { textAlign: 'center', padding: spacing.s3 },
});
