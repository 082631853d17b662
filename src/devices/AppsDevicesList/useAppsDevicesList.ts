import { useCallback, type ReactElement } from 'react';

import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { FixedHeaderHandle } from '@/ui';

import { getAppsDevices } from '../actions';
import {
  getDevicesList,
  isAppsOrDevicesAvailable,
  isDevicesUnanswered,
  isLoadingDevices,
} from '../selectors';
import type { AppsDevice } from '../types';

interface Props {
  navigation: AppNavigation;
  /** Scrolls with the list. */
  header: ReactElement;
  onScroll: FixedHeaderHandle['onScroll'];
}

export const WithAppsDevicesListBase = withLogic(function useAppsDevicesList({
  navigation,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const sections = useAppSelector(getDevicesList);
  const load = () => void dispatch(getAppsDevices());
  useReturn(navigation, LIST_AGE, load);
  return {
    // Without any device there is no section either, not even an empty one.
    sections: useAppSelector(isAppsOrDevicesAvailable) ? sections : [],
    isLoading: useAppSelector(isLoadingDevices),
    hasFailed: useAppSelector(isDevicesUnanswered),
    load,
    titleOf([first]: AppsDevice[]) {
      if (!first) return '';
      return i18n.t(first.connected ? 'connected' : 'available');
    },
    onDeviceDetails: useCallback(
      ({ vendorId }: AppsDevice) => navigateFrom(navigation, ROUTES.deviceDetails(), { vendorId }),
      [navigation],
    ),
  };
});
