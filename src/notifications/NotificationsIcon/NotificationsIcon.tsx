import { useState, type ComponentProps } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';

import { getUnreadCount, isMarkingAllRead } from '../selectors';

import { IconBadge } from './IconBadge';

type Props = Omit<ComponentProps<typeof IconBadge>, 'badge'>;

const WithNotificationsIconBase = withLogic(function useNotificationsIcon(_props: Props) {
  const unreadCount = useAppSelector(getUnreadCount) ?? 0;
  const isUpdating = useAppSelector(isMarkingAllRead);
  const [held, setHeld] = useState(unreadCount);
  // The number stays until the platform has agreed that all is read.
  if (!isUpdating && held !== unreadCount) setHeld(unreadCount);
  return { badge: held };
});

/** An icon with the number of unread notifications. */
export const NotificationsIcon = WithNotificationsIconBase(IconBadge);
