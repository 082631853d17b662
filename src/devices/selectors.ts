/*
 * Turns the devices slice into what the screens show. Most answers build on one memoized list,
 * sorted by name, from which the connected, available, recommended and platform devices are
 * picked; filtering keeps that order. Because those selections share the same record objects, they
 * can be compared by identity. Warnings also look at the date until which a device is muted, and
 * progress is read from the request state by key.
 */
import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import { unanswered } from '@/core/requestFlags';
import { getRequestId } from '@/core/requests';
import type { Id } from '@/core/types';
import * as core from '@/core/selectors';
import type { AppState } from '@/core/state';
import { fromNow } from '@/core/utils/fromNow';
import type { TrackingApp } from '@/challenges/model';
import { i18n } from '@/i18n';
import { Platform } from '@/platform/os';

import { DISCONNECT_DEVICE, GET_APPS_DEVICES, SYNC_DEVICE } from './actionTypes';
import {
  deviceHasError,
  deviceHasWarning,
  deviceStatusMuteHasExpired,
  filterUnsupportedDevices,
} from './appsDevicesHelper';
import { GOOGLE_FIT, HEALTH_KIT, TABS } from './constants';
import type { AppsDevice, WarningDate } from './types';

/**
 * A missing name counts as empty text and so comes first. The comparison is by character code,
 * which puts "Zeta" before "alpha".
 */
const byName = ({ displayName: one = '' }: AppsDevice, { displayName: other = '' }: AppsDevice) =>
  one < other ? -1 : Number(one > other);

export const getAllDevicesItems = (state: AppState) => state.apps_devices.items;
export const getAllDevicesIds = (state: AppState) => state.apps_devices.ids;

/**
 * An id without a record is skipped. `flatMap` also makes a new array, which matters because
 * `sort` works in place and must not touch the state.
 */
export const getAllDevices = createSelector([getAllDevicesItems, getAllDevicesIds], (items, ids) =>
  ids.flatMap((id) => items[id] ?? []).sort(byName),
);

/**
 * Any falsy id, 0 and empty text included, finds nothing. Otherwise 14 and "14" reach the same
 * record, since object keys are text.
 */
export const getDeviceByVendorId = (state: AppState, vendorId?: Id | null) =>
  vendorId ? (getAllDevicesItems(state)[vendorId] as AppsDevice | undefined) : undefined;

/** How many are known; 0 when none is. */
export const isAppsOrDevicesAvailable = (state: AppState): number => getAllDevices(state).length;

// Categories

export const getAppsDevicesCategories = createSelector([getAllDevices], (devices) => [
  ...new Set(devices.flatMap(({ categories }) => categories ?? [])),
]);

export const getCategoriesTabs = createSelector([getAppsDevicesCategories], (categories) =>
  categories.map((category) => ({ id: category, label: category })),
);

/**
 * The tab for all comes first and is there even when no device has a category.
 */
export const getTabs = createSelector([getCategoriesTabs], (tabs) => [
  { id: TABS.all, label: i18n.t('all') },
  ...tabs,
]);

// Connected ones

export const getConnectedDevices = createSelector([getAllDevices], (devices) =>
  devices.filter(({ connected }) => connected === true),
);
/**
 * Needs no sorting of its own, as the filter keeps the name order of `getAllDevices`.
 */
export const getSortedConnectedDevices = getConnectedDevices;

/**
 * A record that lacks `connected` counts as available, whereas the connected list asks for exactly
 * true.
 */
export const getAvailableDevices = createSelector([getAllDevices], (devices) =>
  devices.filter(({ connected }) => !connected),
);

/**
 * Joined without a space. A device without a name leaves an empty part: one beside "Velora" gives
 * ",Velora".
 */
export const getConnectedDevicesNames = createSelector([getConnectedDevices], (devices) =>
  devices.map(({ displayName }) => displayName).join(','),
);

export const getNumberOfConnectedDevices = (state: AppState): number =>
  getConnectedDevices(state).length;

/** A record without the date stays in: it may have been synced before the platform kept dates. */
export const getSyncedDevices = createSelector([getConnectedDevices], (devices) =>
  devices.filter(({ lastSyncDate }) => lastSyncDate === undefined || dayjs(lastSyncDate).isValid()),
);

/** The one that has sent something last; of equals the first. */
function findLatest(devices: AppsDevice[]): AppsDevice | undefined {
  let latest: AppsDevice | undefined;
  for (const device of devices) {
    // Dates are compared as text, which follows time only while they share a format that starts
    // with the year: "2024-03-02" beats "2024-03-01". A missing date counts as empty text and
    // never wins, and the strict comparison keeps the first of equals. If no device has a date,
    // the result is undefined.
    if ((device.lastSyncDate ?? '') > (latest?.lastSyncDate ?? '')) latest = device;
  }
  return latest;
}

export const getLastSyncedDevice = createSelector([getConnectedDevices], findLatest);

/**
 * Starts from the synced devices, so a date that can't be read is left out before the latest is
 * chosen.
 */
export const getLastSyncDate = (state: AppState): string | undefined =>
  findLatest(getSyncedDevices(state))?.lastSyncDate ?? undefined;

/**
 * The fallback text also serves when devices are connected but none of them has a sync date.
 */
export const getSyncStatus = createSelector([getLastSyncedDevice], (device) =>
  device
    ? `${device.displayName} ${i18n.t('last_synced_lc')}: ${fromNow(dayjs(device.lastSyncDate))}`
    : i18n.t('no_connected_devices'),
);

const PLATFORM_VENDORS = { ios: HEALTH_KIT, android: GOOGLE_FIT };

/** The health platform of the phone's own system. */
export const getPlatformDevice = createSelector([getAllDevices], (devices) =>
  devices.find(({ vendor }) => vendor === PLATFORM_VENDORS[Platform.OS]),
);

/** The sections of the list: what is connected, if anything, and then what could be. */
export const getDevicesList = createSelector(
  [getSortedConnectedDevices, getAvailableDevices],
  (connected, available) => [
    ...(connected.length ? [{ data: connected }] : []),
    { data: filterUnsupportedDevices(available) },
  ],
);

/**
 * The known devices that a challenge recommends: those that it says are connected, if it does of any. The
 * phone's own platform goes first once it is connected.
 */
export const getRecommendedDevices = createSelector(
  [getAllDevices, getPlatformDevice, (_: AppState, tips?: TrackingApp[] | null) => tips],
  (devices, platformDevice, tips) => {
    // Without tips this is an empty list, and so is the final result.
    const supported = filterUnsupportedDevices(tips ?? []);
    // With tips 1 (connected) and 7 (not), only "1" is kept; if neither were connected, both would
    // be.
    const connected = supported.filter((tip) => tip.connected);
    const kept = new Set(
      (connected.length ? connected : supported).map(({ vendorId }) => String(vendorId)),
    );
    // Picks from the known devices, so a tip for an unknown one drops out and the order is by
    // name, not that of the tips. Ids are compared as text because the two sources may differ in
    // type.
    const recommended = devices.filter(({ vendorId }) => kept.has(String(vendorId)));
    // Comparing by identity works because the platform device is taken from the same `devices`
    // array. It is only moved to the front, never added when it isn't recommended.
    if (!platformDevice?.connected || !recommended.includes(platformDevice)) return recommended;
    return [platformDevice, ...recommended.filter((device) => device !== platformDevice)];
  },
);

/**
 * Asks our own records whether they are connected, not the challenge's tips, which serve only to
 * choose the devices.
 */
export const isAnyRecommendedConnected = (state: AppState, tips?: TrackingApp[] | null) =>
  getRecommendedDevices(state, tips).some(({ connected }) => connected);

/**
 * One shared array, so that the answer for a device without activities is the same object each
 * time.
 */
const NOTHING: string[] = [];

/**
 * Sorts a copy, because sorting `syncedData` itself would change the state.
 */
export const getDevicesSupportedActivites = createSelector(
  [(state: AppState, vendorId?: Id) => getDeviceByVendorId(state, vendorId)?.syncedData],
  (activities) => (activities ? [...activities].sort() : NOTHING),
);

// Warnings and errors

export const getAllDeviceWarningDates = (state: AppState) => state.apps_devices.warningDates;
export const getDeviceWarningDatesByVendorId = (state: AppState, vendorId?: Id) =>
  (vendorId ? getAllDeviceWarningDates(state)[vendorId] : undefined) as WarningDate | undefined;

/**
 * Looks at all known devices, connected or not. One whose warning is still muted doesn't count,
 * but another that isn't muted is enough for true.
 */
const hasAny = (state: AppState, isMeant: (device: AppsDevice) => boolean) =>
  getAllDevices(state).some(
    (device) =>
      isMeant(device) &&
      deviceStatusMuteHasExpired(getDeviceWarningDatesByVendorId(state, device.vendorId)),
  );
export const getIsAtLeastOneDeviceInError = (state: AppState) => hasAny(state, deviceHasError);
export const getIsAtLeastOneDeviceInWarning = (state: AppState) => hasAny(state, deviceHasWarning);

// What is under way

export const isConnecting = (state: AppState) => state.apps_devices.isConnecting;
export const isSuccessfullyConnected = (state: AppState) =>
  state.apps_devices.isSuccessfullyConnected;
export const isHiddenAppsDevicesInformationText = (state: AppState) =>
  state.apps_devices.isHiddenAppsDevicesInformationText;

/**
 * The vendor is part of the key, so that each device's sync can be followed on its own.
 */
export const getSyncKey = (vendorId: Id) => getRequestId(SYNC_DEVICE.NAME, vendorId);

export const isLoadingDevices = (state: AppState) => core.isLoading(state, GET_APPS_DEVICES.NAME);
export const isDevicesUnanswered = unanswered(GET_APPS_DEVICES);
/**
 * All disconnections share one name, so this can't tell which device is being disconnected.
 */
export const isDisconnectingDevice = (state: AppState) =>
  core.isLoading(state, DISCONNECT_DEVICE.NAME);
export const isSyncingDevice = (state: AppState, vendorId: Id) =>
  Boolean(core.isLoading(state, getSyncKey(vendorId)));
export const getDisconnectionError = (state: AppState) =>
  core.getError(state, DISCONNECT_DEVICE.NAME);
