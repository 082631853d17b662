/*
 * Supplies the notification and e-mail switches of the settings page. Both lists are loaded
 * together on mount, and the active tab only chooses which of them is turned into rows. A switch
 * dispatches its change, and the row follows when the store has the new value.
 */
import { useCallback, useEffect, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import {
  getNotificationsSettings,
  getUserPrivacySettings,
  turnEmails,
  turnNotifications,
} from '../../actions';
import { NOTIFICATIONS_SETTINGS_TABS } from '../../constants';
import {
  getNotificationSettings,
  getPrivacySettings,
  hasEmailsSettingsFailed,
  isLoadingNotificationsAndEmailsSettings,
  hasNotificationsSettingsFailed,
} from '../../selectors';

/**
 * The order of this array is the order of the tabs on the screen.
 */
const TABS = [NOTIFICATIONS_SETTINGS_TABS.notifications, NOTIFICATIONS_SETTINGS_TABS.emails];
type TabId = (typeof TABS)[number];

export const WithNotificationsSettingsBase = withLogic(function useNotificationsSettings(
  _: ScreenProps,
) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const notifications = useAppSelector(getNotificationSettings);
  const emails = useAppSelector(getPrivacySettings);
  const isLoading = useAppSelector(isLoadingNotificationsAndEmailsSettings);
  const [activeTab, setActiveTab] = useState<TabId>(NOTIFICATIONS_SETTINGS_TABS.notifications);

  const isNotifications = activeTab === NOTIFICATIONS_SETTINGS_TABS.notifications;
  // The hook runs at each render and only its selector changes with the tab, so the order of hooks
  // stays the same.
  const hasFailed = useAppSelector(
    isNotifications ? hasNotificationsSettingsFailed : hasEmailsSettingsFailed,
  );

  // Loads both lists whichever tab is active, so changing tabs needs no request; a retry asks for
  // both again too. It returns nothing, which lets it serve directly as an effect.
  const load = useCallback(() => {
    void dispatch(getNotificationsSettings());
    void dispatch(getUserPrivacySettings('email'));
  }, [dispatch]);
  useEffect(load, [load]);

  // The two kinds of records name their id differently and are turned by different actions; the
  // rows hide this from the page. A missing value counts as off.
  const rows = isNotifications
    ? notifications.map(({ notificationSettingTypeId: id, label, value }) => ({
        id,
        label,
        isOn: Boolean(value),
        turn: (isOn: boolean) => void dispatch(turnNotifications(id, isOn)),
      }))
    : emails.map(({ privacySettingTypeId: id, label, value }) => ({
        id,
        label,
        isOn: Boolean(value),
        turn: (isOn: boolean) => void dispatch(turnEmails(id, isOn)),
      }));

  // Loading and failure are reported only while the active tab has no rows: with three e-mail rows
  // held, a failed reload leaves hasFailed false and the rows in place.
  return {
    title: i18n.t('notificationsSettingsTitle'),
    heading: i18n.t('notify_header'),
    tabs: TABS.map((id) => ({ id, label: i18n.t(id) })),
    activeTab,
    // The screen is reported with its tab, by the tab's id and not its translated label.
    onTab({ id }: { id: TabId }) {
      setActiveTab(id);
      tracker.setCurrentScreen(`NotificationsSettings.${id}`);
    },
    rows,
    isLoading: isLoading && !rows.length,
    hasFailed: hasFailed && !rows.length,
    retry: load,
  };
});
