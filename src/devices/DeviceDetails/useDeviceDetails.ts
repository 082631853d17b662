/*
 * Gathers what the screen of one device needs from the store and turns presses into actions. The
 * device list is loaded on opening, and the record is looked up by its vendorId. Connecting and
 * syncing run through the devices' modals, which are told of a refreshing state that can begin
 * before the store reports a sync and outlast it. The screen closes itself once the device becomes
 * connected, and also right after a disconnect has been requested.
 */
import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { closeScreen } from '@/core/closeScreen';
import { DATE_FORMATS, TOAST_LIVE_MS_TIME } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openUrl } from '@/core/utils/links';
import { useTimers } from '@/core/utils/timers';
import { actions as challenges } from '@/challenges/model';
import { Platform } from '@/platform/os';
import { ActionSheet } from '@/ui';

import * as actions from '../actions';
import { deviceHasError, getShowDeviceErrorWarning } from '../appsDevicesHelper';
import { onDeviceDisconnect } from '../connections';
import { HEALTH_KIT } from '../constants';
import { useDevicesModals } from '../DevicesModals';
import * as selectors from '../selectors';
import type { AppsDevice } from '../types';

// The last sync is formatted with 'LL', a token dayjs knows through this plugin.
dayjs.extend(localizedFormat);

interface Props extends ScreenProps {
  vendorId?: AppsDevice['vendorId'];
}

/**
 * Whether the device is syncing, or what it has brought is on its way: a sync with a new time goes on for as
 * long as its toast shows.
 */
function useRefreshing(isSyncing: boolean, lastSyncDate?: string | null) {
  const dispatch = useAppDispatch();
  const { setTimeout, clearTimeout } = useTimers();
  const [isRefreshing, setRefreshing] = useState(isSyncing);
  // Holds what the previous run of the effect saw, so that the next can tell which of the two
  // values changed. On the first run both are equal, so opening the screen alone fetches no
  // activity logs.
  const seen = useRef({ isSyncing, lastSyncDate });
  // The pending timer, kept so that a newer date can cancel it and start the full time again. It
  // is 0 until one has been set.
  const end = useRef(0);
  useEffect(() => {
    const before = seen.current;
    seen.current = { isSyncing, lastSyncDate };
    const isNewer = lastSyncDate !== before.lastSyncDate;
    // A different date is enough, so the first date that arrives with a late record counts too.
    // The activity logs are fetched again because a sync may have added to them.
    if (isNewer) {
      void dispatch(challenges.getActivityLogs());
      clearTimeout(end.current);
      end.current = setTimeout(() => {
        // Another sync may have begun.
        if (!seen.current.isSyncing) setRefreshing(false);
      }, TOAST_LIVE_MS_TIME);
    }
    // If a sync ends in the same run as its new date arrives, isNewer keeps the flag up and the
    // timer above lowers it after TOAST_LIVE_MS_TIME. If it ends with the date unchanged, there is
    // nothing to wait for and the flag drops at once.
    if (isSyncing !== before.isSyncing) {
      if (isSyncing) setRefreshing(true);
      else if (!isNewer) setRefreshing(false);
    }
  }, [clearTimeout, dispatch, isSyncing, lastSyncDate, setTimeout]);
  // The setter goes out as well, so that a press can raise the flag before the store knows of a
  // sync.
  return [isRefreshing, setRefreshing] as const;
}

export const WithDeviceDetailsBase = withLogic(function useDeviceDetails(props: Props) {
  const { navigation, route } = props;
  // The prop wins over the route's parameter; with neither, no device is looked up by a real id.
  const vendorId = props.vendorId ?? (route.params?.vendorId as Props['vendorId']);
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const device = useAppSelector((state) => selectors.getDeviceByVendorId(state, vendorId));
  const warningDate = useAppSelector((state) =>
    selectors.getDeviceWarningDatesByVendorId(state, vendorId),
  );
  const isSyncing = useAppSelector((state) => selectors.isSyncingDevice(state, vendorId ?? ''));
  const isConnecting = useAppSelector(selectors.isConnecting);
  const disconnectionError = useAppSelector(selectors.getDisconnectionError);
  const [isRefreshing, setRefreshing] = useRefreshing(isSyncing, device?.lastSyncDate);
  // Gets isRefreshing and not isSyncing, so the modals also count the moment after a press and the
  // time of the toast as syncing.
  const { animatedValue, onDevicePress, onSync } = useDevicesModals({
    navigation,
    vendorId,
    isSyncing: isRefreshing,
  });

  // Serves as the effect on opening and as the retry after a failure. The void matters: an effect
  // takes a returned value for its cleanup, and dispatch may return a promise.
  const load = useCallback(() => void dispatch(actions.getAppsDevices()), [dispatch]);
  useLayoutEffect(load, [load]);

  // What was to be done here is done. A connected device whose record only now arrives stays open.
  const isConnected = device && Boolean(device.connected);
  // Has three values: undefined without a record, false when unconnected, true when connected. The
  // strict check against false lets the step from false to true close the screen, but not the one
  // from undefined to true.
  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && wasConnected.current === false) closeScreen({ navigation, route });
    wasConnected.current = isConnected;
  }, [isConnected, navigation, route]);

  const hasError = deviceHasError(device);
  // An error outranks a warning in the message, and it also turns the connect button's label into
  // the one for reconnecting.
  const kind = hasError ? 'error' : 'warning';
  const formatLastSyncDate = () => {
    // Given undefined, dayjs takes the current time, so a missing date must not reach it as it is:
    // the screen would claim a sync just now. An invalid date ends in the 'inProgress' text.
    const date = dayjs(device?.lastSyncDate ?? '');
    if (!date.isValid()) return i18n.t('inProgress');
    return `${date.format('LL')}, ${date.format(DATE_FORMATS.twelveHoursTime)}`;
  };

  const onDisconnect = () => {
    // The request isn't awaited, so the screen closes before its outcome is known. The error
    // checked here is the one from the last render, left by an earlier attempt, and is cleared so
    // that it isn't taken for this one's.
    if (!device) return;
    void dispatch(actions.disconnectDevice(device));
    if (disconnectionError) dispatch(actions.clearDisconnectionError());
    onDeviceDisconnect(device);
    closeScreen({ navigation, route });
  };

  return {
    device,
    isLoading: useAppSelector(selectors.isLoadingDevices),
    hasFailed: useAppSelector(selectors.isDevicesUnanswered),
    load,
    isRefreshing,
    animatedValue,
    isConnecting,
    isConnected,
    status: getShowDeviceErrorWarning(device, warningDate)
      ? {
          hasError,
          message: i18n.t(`appsDevices.deviceDetails.${kind}Message`),
          action: i18n.t('appsDevices.deviceDetails.warningAction'),
        }
      : undefined,
    lastSyncText: formatLastSyncDate(),
    canSync: device?.vendor !== HEALTH_KIT || Platform.OS === 'ios',
    connectText: i18n.t(hasError ? 'reconnect_device' : 'connect'),
    texts: {
      lastSynced: i18n.t('last_synced'),
      sync: i18n.t('sync_now'),
      troubleshooting: i18n.t('appsDevices.troubleshooting'),
      activities: i18n.t('supported_activities'),
    },
    onDevicePress,
    // Presses during a refresh are dropped, so tapping again doesn't start a second sync. Raising
    // the flag first makes the icon's state follow the press at once.
    onPressSync() {
      if (isRefreshing) return;
      setRefreshing(true);
      onSync();
    },
    openOptions() {
      const options = [{ title: i18n.t('button_disconnect'), onPress: onDisconnect }];
      ActionSheet.open(options, 0, null, navigation);
    },
    // Needs an id because the warning dates are looked up by vendor. The list is then loaded
    // again.
    onDismissWarning() {
      if (!vendorId) return;
      dispatch(actions.updateDeviceNextWarningDate(vendorId));
      load();
    },
    openTroubleshootingURL: device?.troubleshootUrl
      ? () => openUrl(String(device.troubleshootUrl))
      : undefined,
    onActivitiesPress: () => navigateFrom(navigation, ROUTES.deviceActivities(), { vendorId }),
  };
});
