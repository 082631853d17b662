import { Polling } from '@/ui';

import { TYPES } from './PriorityNotificationItem';
import { PriorityNotificationsModal } from './PriorityNotificationsModal';
import { WithPriorityNotificationsBase } from './usePriorityNotifications';

/** Asks for important updates now and then, and shows new ones above every screen. */
export const PriorityNotifications = WithPriorityNotificationsBase(function PriorityNotifications({
  unreadPriority,
  card,
  isFirstLoaded,
  poll,
  ...on
}) {
  return (
    <>
      {isFirstLoaded && <Polling callback={poll} />}
      {card && (
        <PriorityNotificationsModal
          key={card.turn}
          items={unreadPriority}
          onPress={on.onSummaryPress}
          toastProps={
            card.single && {
              info: card.single,
              type: TYPES.TOAST,
              onPress: on.markAsClicked,
              action: on.onToastPress,
            }
          }
        />
      )}
    </>
  );
});
