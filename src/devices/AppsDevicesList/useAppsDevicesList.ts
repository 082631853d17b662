import { useCallback, type ReactElement } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import type { FixedHeaderHandle } from '@/ui';

import { getDevicesList } from '../selectors';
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
  const sections = useAppSelector(getDevicesList);
  return {
    sections,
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
