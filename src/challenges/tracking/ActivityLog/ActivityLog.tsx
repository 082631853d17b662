import { withLogic } from '@/app/logic';
import type { ScreenProps } from '@/app/navigationRef';
import { useTranslator } from '@/app/useTranslator';

import { ActivityLogList } from '../ActivityLogList';

export const WithActivityLogBase = withLogic((_: ScreenProps) => ({
  title: useTranslator().t('activityLog'),
}));

/** The activity log as a screen of a tab. */
export const ActivityLog = WithActivityLogBase(function ActivityLog({ title, navigation }) {
  return <ActivityLogList title={title} navigation={navigation} />;
});
