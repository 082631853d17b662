import { StyleSheet, View } from 'react-native';

import { useBackKey } from '@/core/hooks/useBackKey';
import type { ActivityLogEntry, DateText } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, List, ListLoading, LoadingFailed, useFixedHeader } from '@/ui';

import { ActivityLogItem } from '../ActivityLogItem';
import { LogDayHeader } from '../LogDayHeader';
import { NoActivities } from '../NoActivities';

import { WithActivityLogListBase } from './useActivityLogList';

/** A log, or the day above its logs. */
type Row = ActivityLogEntry | DateText;

const keyOf = (row: Row) => (typeof row === 'string' ? row : String(row.activityLogId));

/** Everything that the member has tracked, newest day first. */
export const ActivityLogList = WithActivityLogListBase(function ActivityLogList(props) {
  const { navigation, title, activitiesToRender, isLoading, isFailed } = props;
  const header = useFixedHeader();
  useBackKey(navigation, () => {
    props.dismiss?.();
    return Boolean(props.dismiss);
  });

  const end = isLoading ? (
    <ListLoading color={baseColors.secondary} />
  ) : isFailed ? (
    <LoadingFailed onRetry={props.retry} />
  ) : null;
  const nothing = props.emptyModalComponent ?? (
    <NoActivities
      title={props.noActivitiesTitle}
      buttonText={props.trackButtonText}
      onPress={props.onTrackActivity}
    />
  );

  const firstOfDays = new Set(activitiesToRender.map(({ logs }) => logs[0]));
  return (
    <List<Row>
      testID="activityLog:id/list"
      data={activitiesToRender.flatMap(({ date, logs }) => [date, ...logs])}
      keyExtractor={keyOf}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <LogDayHeader date={item} />
        ) : (
          <ActivityLogItem
            activityLogId={item.activityLogId}
            navigation={navigation}
            isFirstItem={firstOfDays.has(item)}
          />
        )
      }
      onEndReachedThreshold={0.5}
      onEndReached={props.onEndReached}
      onScroll={header.onScroll}
      ListHeaderComponent={
        title ? (
          <View style={styles.header}>
            <FixedHeader title={title} navigation={navigation} onRef={header.onRef} />
          </View>
        ) : null
      }
      ListEmptyComponent={end ? null : nothing}
      ListFooterComponent={end}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
});
