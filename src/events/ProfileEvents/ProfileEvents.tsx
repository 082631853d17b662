import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';

import { EVENT_ENTITY_TYPES } from '../constants';
import { Events } from '../Events';
import type { Id } from '../types';

interface Props {
  userId: Id;
  navigation: AppNavigation;
}

const WithProfileEventsBase = withLogic(function useProfileEvents({ userId }: Props) {
  const isOwn = String(useAppSelector(core.getCurrentUserId)) === String(userId);
  return { eventType: isOwn ? EVENT_ENTITY_TYPES.MY_ITEMS : EVENT_ENTITY_TYPES.USER };
});

/** What a member goes to, on their profile; whatever opens from here leads back to it. */
export const ProfileEvents = WithProfileEventsBase(function ProfileEvents(props) {
  const { eventType, userId, navigation } = props;
  return <Events type={eventType} userId={userId} areProfileEvents navigation={navigation} />;
});
