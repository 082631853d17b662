import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';

import { ActivityLogList } from '../ActivityLogList';

export const WithActivityLogBase = withLogic((_: ScreenProps) => ({
  title: useTranslator().t('activityLog'),
}));

/** The activity log as a screen of a tab. */
export const ActivityLog = WithActivityLogBase(function ActivityLog({ title, navigation }) {
  return <ActivityLogList title={title} navigation={navigation} />;
});
