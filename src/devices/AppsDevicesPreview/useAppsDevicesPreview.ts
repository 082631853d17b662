import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';

import { getNumberOfConnectedDevices, getSyncStatus } from '../selectors';

export const WithAppsDevicesPreviewBase = withLogic(function useAppsDevicesPreview({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const numDevices = useAppSelector(getNumberOfConnectedDevices);
  const syncStatus = useAppSelector(getSyncStatus);
  const numConnected = numDevices ? i18n.t('num_connected', { numDevices }) : '';
  return {
    title: `${i18n.t('my_apps_devices')} ${numConnected}`.trim(),
    syncStatus,
    open: () => navigateFrom(navigation, ROUTES.appsDevices()),
  };
});
