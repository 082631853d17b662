import { View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import type { ActivityLogDayGroup, ActivityLogEntry } from '@/challenges/model';

import { ActivityLogItem } from '../ActivityLogItem';
import { LogDayHeader } from '../LogDayHeader';

interface Props {
  groups: ActivityLogDayGroup<ActivityLogEntry>[];
  navigation: AppNavigation;
  /** On a device's own screen its icon says nothing new. */
  hasDeviceIcons: boolean;
  isNew: (log: ActivityLogEntry) => boolean;
}

export const DayGroups = ({ groups, navigation, hasDeviceIcons, isNew }: Props) =>
  groups.map(({ date, logs }) => (
    <View key={date}>
      <LogDayHeader date={date} />
      {logs.map((log, index) => (
        <ActivityLogItem
          key={log.activityLogId}
          activityLogId={log.activityLogId}
          navigation={navigation}
          isFirstItem={index === 0}
          itemShowsDeviceIcon={hasDeviceIcons}
          itemShowsNewStatus={isNew(log)}
        />
      ))}
    </View>
  ));
