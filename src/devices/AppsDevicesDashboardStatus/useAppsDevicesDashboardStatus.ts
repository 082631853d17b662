import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { dispatchLater } from '@/core/later';
import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { baseColors } from '@/theme';

import { getAppsDevices } from '../actions';
import { DEVICES_DASHBOARD_STATUS } from '../constants';
import * as selectors from '../selectors';

interface Props {
  navigation: AppNavigation;
  onRef?: OnRefreshable;
}

const { ERROR, WARNING, NONE } = DEVICES_DASHBOARD_STATUS;
/** The alert has left the screen by then. */
const OPENING_DELAY = 1000;

function statusOf(isConnected: boolean, isInError: boolean, isInWarning: boolean) {
  const { secondary, danger, warn, success } = baseColors;
  const solid = (name: string, color: string) => ({ name, color, type: 'solid' });
  if (!isConnected) {
    const icon = { name: 'plus-circle', color: secondary, type: 'light' };
    return { syncState: 'not connected', type: NONE, icon };
  }
  if (isInError) return { syncState: 'error', type: ERROR, icon: solid('times-circle', danger) };
  if (isInWarning) {
    return { syncState: 'warning', type: WARNING, icon: solid('exclamation-circle', warn) };
  }
  return { syncState: 'success', type: NONE, icon: solid('check-circle', success) };
}

export const WithAppsDevicesDashboardStatusBase = withLogic(function useAppsDevicesDashboardStatus({
  navigation,
  onRef,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector((state) => selectors.getNumberOfConnectedDevices(state) > 0);
  const isAvailable = useAppSelector((state) => selectors.isAppsOrDevicesAvailable(state) > 0);
  const isInError = useAppSelector(selectors.getIsAtLeastOneDeviceInError);
  const isInWarning = useAppSelector(selectors.getIsAtLeastOneDeviceInWarning);
  const isLoading = Boolean(useAppSelector(selectors.isLoadingDevices));
  const isFirstLoaded = useFirstLoaded(isLoading);
  const { syncState, type, icon } = statusOf(isConnected, isInError, isInWarning);

  const refreshContent = () => void dispatch(getAppsDevices());
  useRefreshable(onRef, refreshContent);
  useEffect(refreshContent, [dispatch]);

  const isShown = isAvailable || isLoading;
  const isLogged = useRef(false);
  useEffect(() => {
    if (!isShown || !isFirstLoaded || isLogged.current) return;
    isLogged.current = true;
    tracker.logEvent('Dashboard_View_AppDevices', { syncState });
  }, [isFirstLoaded, isShown, syncState]);

  const iconRef = useRef<View>(null);
  const isAlertOpen = useRef(false);
  const openDevices = () => navigation.push(ROUTES.appsDevices());
  const openAlert = () => {
    if (isAlertOpen.current) return;
    isAlertOpen.current = true;
    navigation.push(ROUTES.deviceStatus(), {
      type,
      iconRef,
      actionCallback: () => dispatch(dispatchLater(OPENING_DELAY, () => () => openDevices())),
      closeCallback: () => {
        isAlertOpen.current = false;
      },
    });
  };
  return {
    isShown,
    isFirstLoaded,
    icon,
    iconRef,
    label: i18n.t('apps_devices_manage'),
    onPress() {
      tracker.logEvent('Dashboard_Click_AppDevices', { syncState });
      if (syncState === 'success') openDevices();
      else openAlert();
    },
  };
});
