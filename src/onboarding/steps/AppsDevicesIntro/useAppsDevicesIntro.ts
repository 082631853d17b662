/*
 * Supplies the devices step with its data and decides when it moves on. On mount it loads the
 * devices if none is known; afterwards an effect watches the connection and calls onNext by itself
 * when the device becomes connected from this page. For that, changeConnectingPlatformDeviceState
 * has to be called before the connection comes about.
 */
import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import { isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { selectors as devices } from '@/devices';

import type { StepProps } from '../../OnboardingFlow/types';
import { getAppsDevicesFromScreens } from '../../selectors';

/** The devices come with the sign-in, unless that load has failed. */
const loadMissing =
  (): AppThunk =>
  (dispatch, getState, { devices: feature }) => {
    // Not awaited: until the answer arrives there is no device, isOpen is false and the page can
    // still be left.
    if (!devices.getPlatformDevice(getState())) void dispatch(feature.actions.getAppsDevices());
  };

export const WithAppsDevicesIntroBase = withLogic(function useAppsDevicesIntro({
  step,
  onNext,
  onSkip,
}: StepProps) {
  const isFernwise = useAppSelector(isFernwiseEdition);
  const device = useAppSelector(devices.getPlatformDevice);
  const isConnected = Boolean(device?.connected);
  const dispatch = useAppDispatch();
  useEffect(() => dispatch(loadMissing()), [dispatch]);
  const next = () => onNext(step);

  // The health store answers on this page; after a partner's page the member goes on by themselves.
  const isActivePage = useRef(false);
  // Starts with the present state, so a device that was connected before the page opened does not
  // send the member on at once.
  const wasConnected = useRef(isConnected);
  const goOn = useEffectEvent(next);
  useEffect(() => {
    // Needs the change from unconnected to connected, not the state alone, and a connection begun
    // on this page.
    if (isConnected && !wasConnected.current && isActivePage.current && !isFernwise) {
      // Cleared first, so that losing the connection and regaining it does not advance a second
      // time.
      isActivePage.current = false;
      goOn();
    }
    wasConnected.current = isConnected;
  }, [isConnected, isFernwise]);

  return {
    isFernwise,
    screen: useAppSelector(getAppsDevicesFromScreens),
    vendorId: device?.vendorId,
    /** There is a platform that could be connected. */
    isOpen: Boolean(device) && !isConnected,
    isConnecting: useAppSelector(devices.isConnecting),
    next,
    skip: isFernwise ? onSkip : next,
    changeConnectingPlatformDeviceState() {
      isActivePage.current = true;
    },
  };
});
