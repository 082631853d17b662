import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { request } from '@/core/request';
import {
  addToast,
  removeError,
  TOAST_TYPES,
  validateError,
  type RequestError,
} from '@/core/requests';
import type { Id } from '@/core/types';
import { getCurrentUser } from '@/core/selectors';
import { getBaseUrl, global } from '@/core/sessionRecord';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';
import { intOrZero } from '@/core/utils/numbers';
import { t } from '@/i18n';
import { DeviceInfo } from '@/platform/device';
import { healthStore } from '@/platform/healthStore';
import { Platform } from '@/platform/os';

import * as types from './actionTypes';
import { deviceHasError, deviceHasWarning } from './appsDevicesHelper';
import { HEALTH_KIT } from './constants';
import { getHealthKitData, hasNothing, permissions } from './healthKit';
import {
  getConnectedDevices,
  getDeviceWarningDatesByVendorId,
  getSyncKey,
  isAppsOrDevicesAvailable,
  isConnecting,
} from './selectors';
import * as service from './service';
import type { AppsDevice } from './types';

/** Told true while the phone's health store is being connected, and false when that has ended. */
export type ChangeConnecting = (isConnecting: boolean) => void;

/** Tells whether the session goes on in which this was asked for; another member's may have begun. */
export function watchSession(): () => boolean {
  const { token } = global;
  return () => token !== '' && global.token === token;
}

/** The texts of a toast that names the device. */
const toastFor = (
  { displayName: name }: AppsDevice,
  actionType: string,
  type: 'success' | 'danger',
) => ({ type, actionType, msg: t(`${actionType}Toast.${type}.message`, { name }) });

/** Ends what nobody waits for, such as a sync of a session that is over. Nobody is told. */
const LATE: RequestError = { message: '', isLate: true };

// The list

const STEP = 5;
const LONGEST = 30;

/** Hides a device's warning or error, for longer each time; `isReset` has the next one begin anew. */
export const updateDeviceNextWarningDate =
  (vendorId: Id, isReset = false): AppThunk =>
  (dispatch, getState) => {
    const { nextWarningInterval: last = 0 } =
      getDeviceWarningDatesByVendorId(getState(), vendorId) ?? {};
    const nextWarningInterval = isReset ? 0 : Math.min(last + STEP, LONGEST);
    const nextWarningDate = isReset
      ? undefined
      : dayjs().add(nextWarningInterval, 'day').format(DATE_FORMATS.full);
    const payload = { vendorId, nextWarningDate, nextWarningInterval };
    dispatch({ type: types.UPDATE_DEVICE_WARNING_DATE, payload });
  };

export const getAppsDevices = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const devices = await dispatch(
    request(types.GET_APPS_DEVICES, service.getAppsDevices, {
      toPayload: (rows) => normalizeArray(rows, 'vendorId'),
    }),
  );
  for (const device of devices ?? []) {
    const isHidden = getDeviceWarningDatesByVendorId(getState(), device.vendorId);
    if (isHidden && !deviceHasWarning(device) && !deviceHasError(device)) {
      dispatch(updateDeviceNextWarningDate(device.vendorId, true));
    }
  }
};

export const hideAppsDevicesInformationText = (): PlainAction => ({
  type: types.HIDE_APPS_DEVICES_INFORMATION_TEXT,
});

// Connections

export const startConnecting = (): PlainAction => ({
  type: types.START_CONNECTING,
  payload: { isConnecting: true },
});

export const finishConnecting = (isSuccessfullyConnected = true): PlainAction => ({
  type: types.FINISH_CONNECTING,
  payload: { isConnecting: false, isSuccessfullyConnected },
});

/** Ends an attempt that came to nothing. One that has succeeded has ended by itself. */
export const giveUpConnecting = (): AppThunk => (dispatch, getState) => {
  if (isConnecting(getState())) dispatch(finishConnecting(false));
};

export const connectDevice =
  (actionType = 'connectingDevice'): AppThunk =>
  (dispatch) => {
    // A partner's page may return to the app after the member has signed out.
    if (!global.token) return;
    void dispatch(getAppsDevices());
    dispatch(addToast(TOAST_TYPES.SUCCESS, actionType));
    dispatch(finishConnecting());
  };

/** Finishes a connection whose partner answered with a page of ours. */
export const deviceConnectOauthReceiveCode =
  (link: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isRunning = watchSession();
    if (!isRunning()) return;
    dispatch(startConnecting());
    const page = await service.openReturnPage(link).catch(() => undefined);
    if (!isRunning()) return;
    const isPage = Boolean(page?.info().headers['content-type']?.includes('text/html'));
    const isConnected =
      isPage && /status=success|Success - Device Added/.test(String(page?.text()));
    dispatch(finishConnecting(isConnected));
    if (isConnected) dispatch(addToast(TOAST_TYPES.SUCCESS, 'connectingDevice'));
    // The page itself may hold what signs somebody in.
    else console.log('The partner has not connected the device');
    if (isPage) void dispatch(getAppsDevices());
  };

const startBackgroundSync =
  (device: AppsDevice): AppThunk =>
  (dispatch, _getState, { session }) =>
    void dispatch(
      session.actions.initiateAppleHealthBackgroundSync(
        device,
        getBaseUrl(''),
        DeviceInfo.getUniqueId(),
      ),
    );

/** Registers the phone's health store with the platform. */
export const addIosDevice =
  (
    device: AppsDevice,
    actionType = 'connectingDevice',
    changeConnecting?: ChangeConnecting,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { vendorId } = device;
    try {
      await service.addIosDevice({ vendorId, serviceUserId: DeviceInfo.getUniqueId() });
    } catch (failure) {
      validateError(failure as RequestError, ({ isLate }) => {
        if (isLate) return;
        const { type, msg } = toastFor(device, actionType, TOAST_TYPES.DANGER);
        dispatch(addToast(type, actionType, msg));
        dispatch(giveUpConnecting());
        changeConnecting?.(false);
      });
      return;
    }
    dispatch(connectDevice());
    changeConnecting?.(false);
    void dispatch(submitHealthKitData(device, false, true, actionType));
    dispatch(startBackgroundSync(device));
  };

/** Disconnects a device. The health store's data then stays on the phone. */
export const disconnectDevice =
  (device: AppsDevice, actionType = 'disconnectingDevice'): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { session }) => {
    const { vendorId, vendor } = device;
    let isDisconnected = false;
    await dispatch(
      request(types.DISCONNECT_DEVICE, () => service.disconnectDevice(vendorId), {
        toPayload: () => {
          isDisconnected = true;
          return { vendorId };
        },
        toast: toastFor(device, actionType, TOAST_TYPES.SUCCESS),
        errorToast: toastFor(device, actionType, TOAST_TYPES.DANGER),
        isErrorStore: true,
      }),
    );
    if (!isDisconnected) return;
    if (vendor === HEALTH_KIT) void dispatch(session.actions.clearAppleHealthBackgroundSync());
    void dispatch(getAppsDevices());
  };

export const clearDisconnectionError = () => removeError(types.DISCONNECT_DEVICE.NAME);

/**
 * Ends the apps and devices task of new members, with its points. Several screens may see the first device
 * at once; the task is gone for whoever comes second.
 */
export const payFirstDevice =
  (): AppThunk =>
  (dispatch, getState, { onboarding }) => {
    const state = getState();
    if (!onboarding.selectors.hasAppsDevicesTask(state)) return;
    const earned = intOrZero(getCurrentUser(state).points);
    const taskPoints = intOrZero(onboarding.selectors.getAppsDevicesPoints(state));
    void dispatch(onboarding.actions.completeAppsDevicesStep());
    dispatch(onboarding.actions.updateUserPoints(earned + taskPoints));
  };

// Syncs

/** Has the platform ask an outside account for what is new. */
export const syncDevice =
  (device: AppsDevice, actionType = 'syncingDevice'): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { rewards }) => {
    const { data, deviceId, vendorId, vendorName } = device;
    const rows = await dispatch(
      request(
        types.SYNC_DEVICE,
        () => service.syncDevice({ data, deviceId, vendorId, vendorName }),
        {
          requestId: getSyncKey(vendorId),
          toPayload: (answer) => ({ vendorId, data: answer }),
          toast: toastFor(device, actionType, TOAST_TYPES.SUCCESS),
          errorToast: toastFor(device, actionType, TOAST_TYPES.DANGER),
        },
      ),
    );
    // What has come counts for the levels.
    if (rows) void dispatch(rewards.actions.getUserLevels());
  };

/**
 * Sends the last days of the phone's health store. The sync counts as done once the activity logs are here.
 * A success is told when it `isAsked` and `isAllowed`.
 */
export const submitHealthKitData =
  (
    device: AppsDevice,
    isAsked = false,
    isAllowed = true,
    actionType = 'syncingDevice',
  ): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { challenges, rewards }) => {
    const { vendorId } = device;
    const requestId = getSyncKey(vendorId);
    const isRunning = watchSession();
    // The toast hangs on who asked, and what a session that is over began ends without one.
    dispatch({ type: types.SYNC_DEVICE.REQUEST, payload: { requestId } });
    try {
      const data = await getHealthKitData().catch(() => {
        throw { message: '' };
      });
      // Another member's account must not get this one's data. And iOS also starts the app behind a locked
      // screen, where there is none.
      if (!isRunning() || (!isAsked && hasNothing(data))) throw LATE;
      // A store without records answers with an empty list of nights, and one that fails with none.
      if (hasNothing(data) && !data.sleep) throw { message: '' };
      const serviceUserId = DeviceInfo.getUniqueId();
      const answer = await service.submitHealthKitData({ vendorId, serviceUserId, data });
      void dispatch(getAppsDevices());
      const logs = dispatch(challenges.actions.getActivityLogs());
      void dispatch(challenges.actions.getPersonalGoalsAndChallenges());
      void dispatch(rewards.actions.getRewards());
      void dispatch(rewards.actions.getUserLevels());
      await logs;
      if (!isRunning()) throw LATE;
      const toast = isAsked && isAllowed && toastFor(device, actionType, TOAST_TYPES.SUCCESS);
      const payload = { requestId, vendorId, data: answer.data, toast: toast || undefined };
      dispatch({ type: types.SYNC_DEVICE.SUCCESS, payload });
    } catch (failure) {
      validateError(failure as RequestError, (error) => {
        const toast = toastFor(device, actionType, TOAST_TYPES.DANGER);
        dispatch({ type: types.SYNC_DEVICE.ERROR, payload: { requestId, error, toast } });
      });
    }
  };

// The start of a session

/** Sends what the phone has recorded since the last time, and has it go on doing so by itself. */
export const initHealthKit = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (Platform.OS !== 'ios') return;
  const device = getConnectedDevices(getState()).find(({ vendor }) => vendor === HEALTH_KIT);
  if (!device) return;
  const isRunning = watchSession();
  try {
    if (!(await healthStore.isAvailable())) throw new Error('There is no health store');
    if (!isRunning()) return;
    await healthStore.init(permissions);
  } catch (error) {
    console.log('error initializing Healthkit:', (error as Error).message);
    return;
  }
  if (!isRunning()) return;
  void dispatch(submitHealthKitData(device));
  dispatch(startBackgroundSync(device));
};

export const initNativeApps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isRunning = watchSession();
  if (!isAppsOrDevicesAvailable(getState())) await dispatch(getAppsDevices());
  if (isRunning()) await dispatch(initHealthKit());
};
