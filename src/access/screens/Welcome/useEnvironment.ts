import { useEffect, useState } from 'react';

import { getPartnerSubdomain } from '@/core/selectors';
import { findEnvironment, systemURLs } from '@/core/environments';
import { global } from '@/core/sessionRecord';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { DeviceInfo } from '@/platform/device';
import { actions } from '@/session';

const LONG = 8000;
const SHORT = 500;

/** The environment after this one in the edition's table; real devices can't reach "local". */
function getNextEnvironment(name: string, isRealDevice: boolean): string {
  const names = Object.keys(systemURLs);
  const after = (current: string) => names[(names.indexOf(current) + 1) % names.length]!;
  const next = after(name);
  return isRealDevice && next === 'local' ? after(next) : next;
}

/** The server environment, which a long press switches: a very long one where members could meet it. */
export function useEnvironment() {
  const dispatch = useAppDispatch();
  const partnerSubdomain = useAppSelector(getPartnerSubdomain);
  const [environment, setEnvironment] = useState(global.systemEnvironment.environment);
  const [isRealDevice, setRealDevice] = useState(true);
  useEffect(() => {
    DeviceInfo.isEmulator().then(
      (isEmulator) => setRealDevice(!isEmulator),
      () => {},
    );
  }, []);

  return {
    environment,
    delayLongPress: isRealDevice && environment === 'live' ? LONG : SHORT,
    changeEnv() {
      const next = getNextEnvironment(environment, isRealDevice);
      global.systemEnvironment = findEnvironment(next)!;
      global.savedLoginUser = null;
      setEnvironment(next);
      dispatch(actions.internalStateReset());
      void dispatch(actions.saveSystemEnvironment(next));
      if (partnerSubdomain) {
        void dispatch(actions.getProgramConfigurations({ programName: partnerSubdomain }));
      }
    },
  };
}
