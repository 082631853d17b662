/*
 * Supplies the translated title and the supported activities of one device, selected from the
 * store by its vendorId.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';

import { getDevicesSupportedActivites } from '../selectors';
import type { AppsDevice } from '../types';

interface Props extends ScreenProps {
  vendorId?: AppsDevice['vendorId'];
}

export const WithDeviceSupportedActivitiesListBase = withLogic(
  function useDeviceSupportedActivitiesList({ route, vendorId }: Props) {
    const i18n = useTranslator();
    // The prop wins over the route's parameter, so the list can be opened by navigation or given
    // its device directly.
    const id = vendorId ?? (route.params?.vendorId as Props['vendorId']);
    return {
      title: i18n.t('supported_activities'),
      activities: useAppSelector((state) => getDevicesSupportedActivites(state, id)),
    };
  },
);
