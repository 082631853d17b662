import { getCustomPointsName, isFernwise, isQuarn } from '@/core/selectors';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { goBack, navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { Platform } from '@/platform/os';
import { getProgramName } from '@/session/selectors';

import type { ChangeConnecting } from '../actions';
import { onDeviceConnect, onDeviceSync } from '../connections';
import { GOOGLE_FIT } from '../constants';
import { getDeviceByVendorId } from '../selectors';
import type { AppsDevice } from '../types';
import { useSpin } from '../useSpin';

import { Consent } from './Consent';

export interface DevicesModalsProps {
  navigation: AppNavigation;
  vendorId?: AppsDevice['vendorId'];
  device?: AppsDevice;
  isSyncing?: boolean;
  changeConnectingPlatformDeviceState?: ChangeConnecting;
}

/** iOS shows nothing of the phone's own over a dialog that is still closing. */
const CLOSING = 500;

/** What connects and syncs a device, with the dialog that some editions show first. */
export function useDevicesModals(props: DevicesModalsProps) {
  const { navigation, isSyncing = false, changeConnectingPlatformDeviceState } = props;
  const vendorId = props.vendorId ?? props.device?.vendorId;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { setTimeout, clearTimeout } = useTimers();
  const device = useAppSelector((state) => getDeviceByVendorId(state, vendorId));
  const programName = useAppSelector(getProgramName);
  const customPointsName = useAppSelector(getCustomPointsName);
  const isInsurers = useAppSelector(isFernwise);
  const isCareProviders = useAppSelector(isQuarn);
  const animatedValue = useSpin(isSyncing);

  const onConnect = () =>
    device && dispatch(onDeviceConnect(device, changeConnectingPlatformDeviceState));

  const onContinue = () => {
    goBack();
    // From the device's own page this leads nowhere else.
    navigateFrom(navigation, ROUTES.deviceDetails(), { vendorId });
    if (Platform.OS !== 'ios') return onConnect();
    const start = setTimeout(onConnect, CLOSING);
    // A screen that is left stays drawn until it has slid away.
    navigation.addListener('beforeRemove', () => clearTimeout(start));
  };

  const showInfoModal = () =>
    navigateFrom(navigation, ROUTES.infoModal(), {
      iconName: 'watch-fitness',
      title: i18n.t('appsDevices.connectModal.title'),
      isButtonVisible: false,
      isAppsDevicesModal: true,
      buttons: [
        { text: i18n.t('continue'), isBoldText: true, onPress: onContinue },
        { text: i18n.t('button_cancel') },
      ],
      renderText: () => (
        <Consent
          deviceName={device?.displayName}
          programName={programName ?? ''}
          pointsName={customPointsName ?? ''}
        />
      ),
    });

  return {
    device,
    deviceName: device?.displayName,
    animatedValue,
    onDevicePress() {
      // Opened from a notification, the page may still wait for its device.
      if (!device) return;
      const needsConsent = isInsurers || (isCareProviders && device.vendor === GOOGLE_FIT);
      if (needsConsent) showInfoModal();
      else onConnect();
    },
    onSync: () => device && dispatch(onDeviceSync(device)),
  };
}

/** The same for a view of another feature. */
export const WithDevicesModalsLogic = withLogic(useDevicesModals);
