/*
 * Decides when a card with priority notifications appears and what its presses do. Once the shared
 * data has loaded, one effect asks for the notifications, and poll repeats that request. A second
 * effect compares each new list with the last one, remembers which ids a card has covered, and
 * raises turn for a new card or sets it to 0 to remove it. The press handlers set turn to 0 as
 * well before they lead elsewhere.
 */
import { useEffect, useMemo, useRef, useState } from 'react';

import { selectors as challenges } from '@/challenges/model';
import { keepEqual } from '@/core/keepEqual';
import { withLogic } from '@/core/logic';
import { navigate } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { selectors as devices } from '@/devices';
import { selectors as onboarding } from '@/onboarding';
import { selectors as rewards } from '@/rewards';

import * as actions from '../actions';
import { openCentre } from '../openCentre';
import { performAction } from '../performAction';
import * as selectors from '../selectors';
import type { NotificationRecord } from '../types';

/** What the first screens show comes first. */
const isLoadingSharedData = (state: AppState): boolean =>
  [
    challenges.isLoadingChallenges,
    challenges.isLoadingRecommendedChallenges,
    challenges.isLoadingRecommendedGoals,
    rewards.isLoadingRewards,
    rewards.isLoadingLevels,
    devices.isLoadingDevices,
  ].some((isLoading) => isLoading(state));

/** These loads may have run before this was first drawn. */
const hasLoadedSharedData = (state: AppState) => rewards.isLoadingRewards(state) !== undefined;

export const WithPriorityNotificationsBase = withLogic(function usePriorityNotifications() {
  const dispatch = useAppDispatch();
  // A list of records, read ones included; unreadPriority below keeps those whose read is 0.
  const priorityNotifications = useAppSelector(selectors.hasNewPriorityNotifications);
  const isFirstPriorityLoad = useAppSelector(selectors.isFirstPriorityLoad);
  const isShowingOnboarding = useAppSelector(onboarding.isShowingOnboarding);
  const isFirstLoaded = useFirstLoaded(
    useAppSelector(isLoadingSharedData),
    useAppSelector(hasLoadedSharedData),
  );
  // Of the card on show, or 0. A card that has hidden itself stays one; another number slides it in anew.
  const [turn, setTurn] = useState(0);
  // Ids that a card has covered, as strings so that 5 and '5' count as one. It is a ref because a
  // change here need not draw anything.
  const dismissedPriority = useRef(new Set<string>());
  // Starts with the present list, so what is already in the store at mount does not count as a
  // change.
  const before = useRef(priorityNotifications);
  const unreadPriority = useMemo(
    () => priorityNotifications.filter(({ read }) => read === 0),
    [priorityNotifications],
  );

  useEffect(() => {
    if (isFirstLoaded) void dispatch(actions.getPriorityNotifications());
  }, [dispatch, isFirstLoaded]);

  useEffect(() => {
    // The effect also runs when only a flag changes, so the list itself is compared before a card
    // may appear.
    const hasChanged = keepEqual(before.current, priorityNotifications) !== before.current;
    before.current = priorityNotifications;
    // All has been read, or the member has signed out.
    if (!unreadPriority.length || isFirstPriorityLoad) setTurn(0);
    else if (hasChanged && !isShowingOnboarding) {
      // Must be worked out before the ids are added below, or nothing would ever be new. With 1
      // covered and 2 just arrived, hasNew is true and a turn of 1 becomes 2.
      const hasNew = unreadPriority.some(
        ({ notificationId: id }) => !dismissedPriority.current.has(String(id)),
      );
      // All unread ids count as covered from here, as the summary stands for them together. If
      // none is new and turn is 0, a changed list with two or more unread still brings the summary
      // back, while a single one stays away.
      unreadPriority.forEach(({ notificationId: id }) => dismissedPriority.current.add(String(id)));
      // A card that was seen comes back for what no card has shown yet.
      setTurn((shown) => (hasNew || (!shown && unreadPriority.length > 1) ? shown + 1 : shown));
    }
  }, [priorityNotifications, isFirstPriorityLoad, isShowingOnboarding, unreadPriority]);

  return {
    unreadPriority,
    turn,
    isFirstLoaded,
    poll: () => void dispatch(actions.getPriorityNotifications()),
    onSummaryPress() {
      setTurn(0);
      openCentre();
    },
    // The id is forgotten on a press, so if the notification is still unread when the list next
    // changes, it counts as new again.
    markAsClicked({ notificationId, read }: NotificationRecord) {
      dismissedPriority.current.delete(String(notificationId));
      if (!read) void dispatch(actions.markNotificationAsClicked(notificationId));
    },
    onToastPress(item: NotificationRecord) {
      setTurn(0);
      void performAction({ item, navigation: { navigate } });
    },
  };
});
