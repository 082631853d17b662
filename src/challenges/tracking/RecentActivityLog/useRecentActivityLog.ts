/*
 * Gathers what the list of recent activities shows, either the member's own entries or those of
 * one device, and loads them on mount. The vendor id decides which selectors, title and empty text
 * apply. The unsplit entries go through useDeviceSync, whose results are spread into the returned
 * props beside the entries grouped by day. The parent can get a handle that runs the same loading
 * again.
 */
import { useCallback, useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, services } from '@/challenges/model';
import { selectors as devices } from '@/devices';
import { selectors as session } from '@/session';

import { useDeviceSync } from './useDeviceSync';

export interface RecentActivityLogHandle {
  /** Loads the entries again. */
  refreshContent: () => void;
}

export interface RecentActivityLogProps {
  navigation: AppNavigation;
  /** Shows what this app or device has synced, in place of the member's own recent activities. */
  vendorId?: number | string;
  isSyncingDevice?: boolean;
  /** Stands on the score screen, under a shorter title. */
  score?: boolean;
  onRef?: (handle: RecentActivityLogHandle | null) => void;
}

/**
 * Caps the groups in logsByDay, and is also passed to the extended request and to the selector of
 * the member's own days.
 */
const MOST = 10;

export const WithRecentActivityLogBase = withLogic(function useRecentActivityLog(
  props: RecentActivityLogProps,
) {
  const { navigation, vendorId, score, isSyncingDevice = false, onRef } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // A missing vendor id or the number 0 means the member's own list.
  const isDevice = Boolean(vendorId);
  // The id may come as a number, while the entry selectors are given text: 12 becomes '12'.
  const deviceId = String(vendorId ?? '');

  const logsByDay = useAppSelector((state) =>
    isDevice
      ? selectors.getDeviceActivityLogsByDay(state, deviceId)
      : selectors.getActivityLogsByDay(state, MOST),
  );
  const activityLogs = useAppSelector((state) =>
    isDevice ? selectors.getDeviceActivityLogs(state, deviceId) : selectors.getActivityLogs(state),
  );
  const device = useAppSelector((state) => devices.getDeviceByVendorId(state, vendorId));
  const programName = useAppSelector(session.getProgramName);
  const isLoadingMain = useAppSelector(selectors.isLoadingActivityLogsNoFilter);
  const isLoadingExtended = useAppSelector(selectors.isLoadingActivityLogsExtended);
  // Runs for the member's own list too, as hooks can't be conditional; without isSyncingDevice no
  // sync ever ends there.
  const sync = useDeviceSync(activityLogs, isSyncingDevice);

  // Keeps its identity while dispatch does, so the effect below loads on mount and not at every
  // render.
  const refreshContent = useCallback(() => {
    void dispatch(actions.getActivityLogsExtended(undefined, services.helper.today(), MOST));
    void dispatch(actions.getFilteredActivityLogs());
  }, [dispatch]);
  useEffect(refreshContent, [refreshContent]);

  // Keeps the onRef of the first render, so a parent that passes a new inline function each time
  // doesn't get null and a handle again at every render. The handle is taken back with null on
  // unmount.
  const [tellOwner] = useState(() => onRef);
  useEffect(() => {
    tellOwner?.({ refreshContent });
    return () => tellOwner?.(null);
  }, [refreshContent, tellOwner]);

  // Only used without a device; a device's title wins over score.
  const plainTitle = score ? 'activities' : 'my_recently_tracked_activities';
  return {
    ...sync,
    isDevice,
    logsByDay: logsByDay.slice(0, MOST),
    hasAnyLogs: logsByDay.length > 0,
    isLoadingActivityLogs: isLoadingMain || isLoadingExtended,
    title: i18n.t(isDevice ? 'recentlySynced_activity' : plainTitle),
    noDeviceActivities:
      device &&
      i18n.t('appsDevices.deviceDetails.noActivities', {
        programName,
        deviceName: device.displayName,
      }),
    openActivityLog: () => navigateFrom(navigation, ROUTES.activityLog()),
    onTrackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      navigateFrom(navigation, ROUTES.trackActivityForm());
    },
  };
});
