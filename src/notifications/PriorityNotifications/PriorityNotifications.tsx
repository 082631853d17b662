/*
 * Starts polling after the first loads, and mounts a modal while turn is above 0 and something is
 * unread. One unread update becomes a toast, several become a summary. The turn is the modal's
 * key, so a new number mounts a fresh card that slides in again.
 */
import { Polling } from '@/ui';

import { TYPES } from './PriorityNotificationItem';
import { PriorityNotificationsModal } from './PriorityNotificationsModal';
import { WithPriorityNotificationsBase } from './usePriorityNotifications';

/** Asks for important updates now and then, and shows new ones above every screen. */
export const PriorityNotifications = WithPriorityNotificationsBase(function PriorityNotifications({
  unreadPriority,
  turn,
  isFirstLoaded,
  poll,
  ...on
}) {
  // An empty list leaves info undefined, and no card is drawn.
  const [info, ...others] = unreadPriority;
  return (
    <>
      {isFirstLoaded && <Polling callback={poll} />}
      {info && turn > 0 && (
        <PriorityNotificationsModal
          key={turn}
          items={unreadPriority}
          onPress={on.onSummaryPress}
          toastProps={
            others.length
              ? undefined
              : { info, type: TYPES.TOAST, onPress: on.markAsClicked, action: on.onToastPress }
          }
        />
      )}
    </>
  );
});
