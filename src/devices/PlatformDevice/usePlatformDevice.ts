import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { getCustomPointsUnit } from '@/core/selectors';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { formatPoints } from '@/core/utils/pointsHelper';
import { useNativeDriver } from '@/platform/animation';

import { useDevicesModals } from '../DevicesModals';
import * as selectors from '../selectors';
import type { AppsDevice } from '../types';

interface Props {
  navigation: AppNavigation;
  isOnboarding?: boolean;
  /** The look without a button: the screen around it connects. */
  onboardingNewDesign?: boolean;
  /** What connecting earns. */
  points?: number;
}

const FADE = 1000;

/** Once the platform is no longer offered after a connection, its button gives way to a mark. */
function useConnectedMark(isMarked: boolean) {
  const [opacities] = useState(() => ({
    button: new Animated.Value(1),
    mark: new Animated.Value(0),
  }));
  const [isAfterFadeAnimation, setAfterFade] = useState(false);
  useEffect(() => {
    const fade = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: FADE, useNativeDriver });
    if (!isMarked) {
      opacities.button.setValue(1);
      opacities.mark.setValue(0);
      setAfterFade(false);
      return;
    }
    const out = fade(opacities.button, 0);
    out.start(({ finished }) => {
      if (!finished) return;
      setAfterFade(true);
      fade(opacities.mark, 1).start();
    });
    return () => out.stop();
  }, [isMarked, opacities]);
  return { ...opacities, isAfterFadeAnimation };
}

export const WithPlatformDeviceBase = withLogic(function usePlatformDevice(props: Props) {
  const { navigation, points = 0 } = props;
  const i18n = useTranslator();
  const platformDevice = useAppSelector(selectors.getPlatformDevice);
  const isConnectingAny = useAppSelector(selectors.isConnecting);
  const hasSucceeded = useAppSelector(selectors.isSuccessfullyConnected);
  const hasDevice = useAppSelector((state) => selectors.getNumberOfConnectedDevices(state) > 0);
  const unit = useAppSelector(getCustomPointsUnit);
  const [isConnecting, setConnecting] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  // The device as it was at the press.
  const [stashed, setStashed] = useState<AppsDevice>();

  const device = hasEnded ? (stashed ?? platformDevice) : platformDevice;
  const { displayName = '' } = device ?? {};
  const { onDevicePress } = useDevicesModals({
    navigation,
    vendorId: device?.vendorId,
    changeConnectingPlatformDeviceState(isUnderWay: boolean) {
      setConnecting(isUnderWay);
      if (!isUnderWay) setEnded(true);
    },
  });
  return {
    ...useConnectedMark(hasEnded && !platformDevice),
    device,
    isConnecting: isConnecting || isConnectingAny,
    arePointsHidden: hasDevice || hasSucceeded,
    connect() {
      setStashed(platformDevice);
      onDevicePress();
    },
    texts: {
      defaultApp: i18n.t('appsDevices.platformDevice.defaultApp'),
      connect: `${i18n.t('connect')} ${displayName}`,
      connected: i18n.t('connected'),
      link: `${i18n.t('link')} ${displayName}`,
      recommended: `(${i18n.t('recommended')})`,
      points: `+ ${formatPoints(points, unit ?? '')}`,
    },
  };
});
