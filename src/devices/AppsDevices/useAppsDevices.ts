import { getCustomPointsName, isFernwise } from '@/core/selectors';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  constants as onboardingConstants,
  selectors as onboarding,
  services as onboardingServices,
} from '@/onboarding';

import * as selectors from '../selectors';
import { useFirstDevice } from '../useFirstDevice';

interface Props {
  navigation: AppNavigation;
  // From the onboarding's flow
  isOnboarding?: boolean;
  step?: string;
  onNext?: (step?: string) => void;
  /** Takes the title into the flow's own bar. */
  headerCallback?: (title: string) => void;
}

const SECTION = onboardingConstants.FIREBASE_NAMES.apps_and_devices;

export const WithAppsDevicesBase = withLogic(function useAppsDevices(props: Props) {
  const { isOnboarding = false, step, onNext } = props;
  const i18n = useTranslator();
  const isInsurers = useAppSelector(isFernwise);
  const customPoints = useAppSelector(getCustomPointsName);
  const isConnecting = useAppSelector(selectors.isConnecting);
  const hasSucceeded = useAppSelector(selectors.isSuccessfullyConnected);
  const hasDevice = useAppSelector((state) => selectors.getNumberOfConnectedDevices(state) > 0);
  const names = useAppSelector(selectors.getConnectedDevicesNames);
  const taskPoints = useAppSelector(onboarding.getAppsDevicesPoints);
  const startTime = useAppSelector((state) => onboarding.getStartTime(state, SECTION));

  useFirstDevice(isOnboarding);

  return {
    isConnecting,
    title: i18n.t('apps_devices_title'),
    description: i18n.t('apps_devices_description', { customPoints }),
    tagLabel: `+ ${taskPoints}`,
    arePointsHidden: isInsurers || hasSucceeded || !isOnboarding || hasDevice,
    buttonLabel: i18n.t(isInsurers ? 'next' : 'onboarding_button_title'),
    goOn() {
      tracker.logEvent('Onboarding_Wearables_ConnectSuccessful', { devices: names });
      const time = onboardingServices.getDwellTime(startTime);
      tracker.logEvent('Onboarding_Wearables_DwellTime', { time });
      onNext?.(step);
    },
  };
});
