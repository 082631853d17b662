import { useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { payFirstDevice } from './actions';
import { getNumberOfConnectedDevices } from './selectors';

/** Pays the task of new members when their first device is connected while the screen is there. */
export function useFirstDevice(isPaidElsewhere = false): void {
  const dispatch = useAppDispatch();
  const hasDevice = useAppSelector((state) => getNumberOfConnectedDevices(state) > 0);
  const hadDevice = useRef(hasDevice);
  useEffect(() => {
    if (hasDevice && !hadDevice.current && !isPaidElsewhere) dispatch(payFirstDevice());
    hadDevice.current = hasDevice;
  }, [dispatch, hasDevice, isPaidElsewhere]);
}
