import { Alert } from '@/core/alert';
import { RETURN_SCHEME } from '@/core/editions';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { openUrl } from '@/core/utils/links';
import { t } from '@/i18n';
import { healthStore } from '@/platform/healthStore';
import { Platform } from '@/platform/os';

import {
  addIosDevice,
  giveUpConnecting,
  startConnecting,
  submitHealthKitData,
  syncDevice,
  watchSession,
  type ChangeConnecting,
} from './actions';
import { HEALTH_KIT } from './constants';
import { getHealthKitData, permissions } from './healthKit';
import { getPlatformDevice, isSyncingDevice } from './selectors';
import type { AppsDevice } from './types';

const log = (event: string, { vendor }: AppsDevice, more?: object) =>
  tracker.logEvent('apps_devices', { event, vendor, ...more });

/** The dialog that asked for the permission has gone by then. */
const ALERT_DELAY = 1000;

const hasRecords = async (): Promise<boolean> => {
  const { activity, sleep } = await getHealthKitData();
  return activity.length > 0 || Boolean(sleep?.length);
};

/** Registers the phone's health store, if it lets the app read anything. */
export const connectHealthKit =
  (device: AppsDevice, changeConnecting?: ChangeConnecting): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isRunning = watchSession();
    const giveUp = () => {
      if (!isRunning()) return;
      dispatch(giveUpConnecting());
      changeConnecting?.(false);
    };
    const giveUpWithAlert = () => {
      giveUp();
      setTimeout(() => {
        if (isRunning()) Alert.alert?.('', t('healthkit_not_available'), [{ text: t('ok') }]);
      }, ALERT_DELAY);
    };
    if (Platform.OS !== 'ios') return giveUp();
    changeConnecting?.(true);
    const isAvailable = await healthStore.isAvailable().catch((error: Error) => {
      console.log('error initializing Healthkit:', error.message);
      return false;
    });
    if (!isAvailable) return giveUpWithAlert();
    try {
      await healthStore.init(permissions);
    } catch (error) {
      console.log('error initializing Healthkit:', (error as Error).message);
      return giveUp();
    }
    if (!(await hasRecords().catch(() => false))) return giveUpWithAlert();
    if (isRunning()) await dispatch(addIosDevice(device, 'connectingDevice', changeConnecting));
  };

/** Connects the phone's health store, or opens the partner's page that connects an outside account. */
export const onDeviceConnect =
  (device: AppsDevice, changeConnecting?: ChangeConnecting): AppThunk =>
  (dispatch) => {
    log('connect', device, { platform: 'mobile' });
    if (device.vendor === HEALTH_KIT) {
      dispatch(startConnecting());
      void dispatch(connectHealthKit(device, changeConnecting));
    } else if (device.loginUrl) {
      openUrl(`${device.loginUrl}?isMobileApp=1&origin=${encodeURIComponent(RETURN_SCHEME)}`, true);
    }
  };

export const onDeviceSync =
  (device: AppsDevice, isSuccessShown = true): AppThunk =>
  (dispatch) => {
    log('sync', device);
    if (device.vendor === HEALTH_KIT) {
      void dispatch(submitHealthKitData(device, true, isSuccessShown));
    } else void dispatch(syncDevice(device));
  };

export const onDeviceDisconnect = (device: AppsDevice): void => log('disconnect', device);

/** A screen may be drawn anew by what a sync brings. */
const AUTOMATIC_PAUSE = 60000;
let lastAutomatic = { token: '', at: 0 };

/** Syncs the phone's own health platform by itself, if it is connected: at most once in a while. */
export const syncPlatformDevice = (): AppThunk => (dispatch, getState) => {
  const device = getPlatformDevice(getState());
  const { token } = global;
  const now = Date.now();
  const isRecent = lastAutomatic.token === token && now - lastAutomatic.at < AUTOMATIC_PAUSE;
  if (!device?.connected || isRecent || isSyncingDevice(getState(), device.vendorId)) return;
  lastAutomatic = { token, at: now };
  dispatch(onDeviceSync(device, false));
};
