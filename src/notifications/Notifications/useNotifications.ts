import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { ActionSheet, renderEllipsisButton } from '@/ui';

import * as actions from '../actions';
import { performAction } from '../performAction';
import * as selectors from '../selectors';
import type { Id, NotificationRecord } from '../types';

const loadData = (): AppThunk => (dispatch) => {
  void dispatch(actions.getAllNotifications());
  void dispatch(actions.getUnreadCount());
};

/** Older pages load only while the platform tells of more unread notifications than are here. */
const isMoreUnread = (): AppThunk<boolean> => (_dispatch, getState) => {
  const state = getState();
  if (selectors.isLoadingNotifications(state)) return false;
  return selectors.getUnreadNotificationsLength(state) < (selectors.getUnreadCount(state) ?? 0);
};

export const WithNotificationsBase = withLogic(function useNotifications({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const notifications = useAppSelector(selectors.getAllNotifications);
  const lastId = useAppSelector(selectors.getLastRegularId);
  /** The notification behind which a page has been asked for; one that brings nothing ends the asking. */
  const asked = useRef<Id>(undefined);

  const reload = () => {
    asked.current = undefined;
    dispatch(loadData());
  };
  useEffect(() => {
    dispatch(loadData());
  }, [dispatch]);
  const isBack = useRef(false);
  useFocusEffect(
    useCallback(() => {
      asked.current = undefined;
      // What has come since joins the rows, which stay where they are.
      if (isBack.current) void dispatch(actions.getMoreNotifications());
      isBack.current = true;
      void dispatch(actions.markAllNotificationsAsRead());
    }, [dispatch]),
  );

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
    isLoading: useAppSelector(selectors.isLoadingNotifications),
    hasFailed: useAppSelector(selectors.isNotificationsUnanswered),
    isMarkingAll: useAppSelector(selectors.isMarkingAllClicked),
    loadData: reload,
    loadMoreContent() {
      if (!lastId || lastId === asked.current || !dispatch(isMoreUnread())) return;
      asked.current = lastId;
      void dispatch(actions.getMoreNotifications(lastId));
    },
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
