import { SectionList, StyleSheet, View } from 'react-native';

import { useBackKey } from '@/core/hooks/useBackKey';
import type { ActivityLogEntry } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, ListLoading, LoadingFailed, useFixedHeader } from '@/ui';

import { ActivityLogItem } from '../ActivityLogItem';
import { LogDayHeader } from '../LogDayHeader';
import { NoActivities } from '../NoActivities';

import { WithActivityLogListBase } from './useActivityLogList';

const keyOf = ({ activityLogId }: ActivityLogEntry) => String(activityLogId);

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

  return (
    <SectionList
      testID="activityLog:id/list"
      sections={activitiesToRender.map(({ date, logs }) => ({ key: date, date, data: logs }))}
      keyExtractor={keyOf}
      renderSectionHeader={({ section }) => <LogDayHeader date={section.date} />}
      renderItem={({ item, index }) => (
        <ActivityLogItem
          activityLogId={item.activityLogId}
          navigation={navigation}
          isFirstItem={index === 0}
        />
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={20}
      onEndReachedThreshold={0.5}
      onEndReached={props.onEndReached}
      scrollEventThrottle={100}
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
