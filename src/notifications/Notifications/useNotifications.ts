import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { ActionSheet, renderEllipsisButton } from '@/ui';

import * as actions from '../actions';
import { performAction } from '../performAction';
import * as selectors from '../selectors';
import type { NotificationRecord } from '../types';

/** Older pages load only while the platform tells of more unread notifications than are here. */
const isMoreUnread = (state: AppState): boolean =>
  !selectors.isLoadingNotifications(state) &&
  selectors.getUnreadNotificationsLength(state) < (selectors.getUnreadCount(state) ?? 0);

export const WithNotificationsBase = withLogic(function useNotifications({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const notifications = useAppSelector(selectors.getAllNotifications);
  const lastId = useAppSelector(selectors.getLastRegularId);
  const { isLoading, hasFailed, loadMore, reload, retry } = usePages(
    (start) => {
      if (start) return dispatch(actions.getMoreNotifications(lastId));
      const first = dispatch(actions.getAllNotifications());
      void dispatch(actions.getUnreadCount());
      return first;
    },
    {
      shown: notifications.length,
      held: notifications.length,
      total: useAppSelector(isMoreUnread) ? undefined : 0,
    },
  );
  const isBack = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // What has come since joins the rows, which stay where they are.
      if (isBack.current) void dispatch(actions.getMoreNotifications());
      isBack.current = true;
      void dispatch(actions.markAllNotificationsAsRead());
    }, [dispatch]),
  );
  // So does what comes before the member's eyes.
  const unread = useAppSelector(selectors.getUnreadCount) ?? 0;
  const lastUnread = useRef(unread);
  useEffect(() => {
    const hasCome = unread > lastUnread.current;
    lastUnread.current = unread;
    if (!hasCome || !navigation.isFocused()) return;
    void dispatch(actions.getMoreNotifications());
    void dispatch(actions.markAllNotificationsAsRead());
  }, [dispatch, navigation, unread]);

  const markAllTitle = i18n.t('notificationsMarkAllReadButton');
  const settingsTitle = i18n.t('notificationsSettingsButton');
  useEffect(() => {
    const options = [
      {
        title: markAllTitle,
        onPress: () => void dispatch(actions.markAllNotificationsAsClicked()),
      },
      {
        title: settingsTitle,
        onPress: () => navigation.push(ROUTES.notificationsEmailsSettings()),
      },
    ];
    renderEllipsisButton(navigation, () => ActionSheet.open(options, null, null, navigation));
  }, [dispatch, markAllTitle, navigation, settingsTitle]);

  return {
    title: i18n.t('notifications'),
    emptyMessage: i18n.t('notificationEmptyMessage'),
    notifications,
    isLoading,
    hasFailed,
    retry,
    isMarkingAll: useAppSelector(selectors.isMarkingAllClicked),
    loadData: () => void reload(),
    loadMoreContent: loadMore,
    markAsClicked: useCallback(
      ({ notificationId, clicked }: NotificationRecord) => {
        if (!clicked) void dispatch(actions.markNotificationAsClicked(notificationId));
      },
      [dispatch],
    ),
    performAction: useCallback(
      (item: NotificationRecord) => void performAction({ item, navigation }),
      [navigation],
    ),
  };
});
