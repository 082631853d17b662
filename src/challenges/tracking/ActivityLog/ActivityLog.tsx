import { ActivityLogList } from '../ActivityLogList';

import { WithActivityLogBase } from './useActivityLog';

/** The activity log as a screen of a tab. */
export const ActivityLog = WithActivityLogBase(function ActivityLog({ title, navigation }) {
  return <ActivityLogList title={title} navigation={navigation} />;
});
