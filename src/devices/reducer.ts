/*
 * Holds what is known of devices and of a connection under way, and answers each action with the
 * next state. Lists and sync answers go through `mergeRecords` into `items`, while `ids` holds the
 * order in which devices came. The connection flags and warning dates change on their own, and the
 * whole slice is wrapped so that it can be stored.
 */
import { mergeRecords } from '@/core/keepEqual';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';
import type { Id } from '@/core/types';
import type { Normalized } from '@/core/utils/normalize';

import * as types from './actionTypes';
import type { AppsDevice, DevicesState, WarningDate } from './types';

export const initialState: DevicesState = {
  items: {},
  ids: [],
  isConnecting: false,
  isSuccessfullyConnected: false,
  isHiddenAppsDevicesInformationText: false,
  warningDates: {},
};

type Connection = Pick<DevicesState, 'isConnecting' | 'isSuccessfullyConnected'>;

/** Nothing is ever taken out: a vendor that is no longer offered keeps its place. */
function addList(state: DevicesState, { items, ids }: Normalized<AppsDevice>): DevicesState {
  // Ids come as numbers or as text, so both sides are compared as text: with 14 known, an incoming
  // "14" adds nothing.
  const known = new Set(state.ids.map(String));
  // With nothing fresh the old `ids` array is kept, which spares selectors that compare it by
  // identity.
  const fresh = ids.filter((id) => !known.has(String(id)));
  return change(state, {
    items: mergeRecords(state.items, items),
    ids: fresh.length ? [...state.ids, ...fresh] : state.ids,
  });
}

/**
 * An unknown id leaves the state as it is, so a late answer can't create a record that holds only
 * `fields`.
 */
function changeDevice(state: DevicesState, id: Id, fields: Partial<AppsDevice>): DevicesState {
  const device = state.items[id];
  return device
    ? change(state, { items: mergeRecords(state.items, { [id]: { ...device, ...fields } }) })
    : state;
}

export const reducer = withSavedForm<DevicesState>(
  // Whoever closes the app in the middle of a connection begins anew.
  { toStored: (fields) => ({ ...fields, isConnecting: false }) },
  createReducer(initialState, {
    [types.GET_APPS_DEVICES.SUCCESS]: addList,
    [types.DISCONNECT_DEVICE.SUCCESS]: (state, { vendorId }: { vendorId: Id }) =>
      changeDevice(state, vendorId, { connected: false }),
    [types.SYNC_DEVICE.SUCCESS]: (
      state,
      { vendorId, data }: { vendorId: Id; data?: AppsDevice[] },
    ) => {
      const rows = Array.isArray(data) ? data : [];
      // Only this device's date is taken from the answer; without data or a matching row nothing
      // changes.
      const row = rows.find((one) => String(one.vendorId) === String(vendorId));
      return row ? changeDevice(state, vendorId, { lastSyncDate: row.lastSyncDate }) : state;
    },
    [types.UPDATE_DEVICE_WARNING_DATE]: (state, entry: WarningDate) =>
      change(state, {
        warningDates: mergeRecords(state.warningDates, { [entry.vendorId]: entry }),
      }),
    [types.START_CONNECTING]: (state, { isConnecting }: Pick<Connection, 'isConnecting'>) =>
      change(state, { isConnecting }),
    [types.FINISH_CONNECTING]: (state, outcome: Connection) => change(state, outcome),
    [types.HIDE_APPS_DEVICES_INFORMATION_TEXT]: (state) =>
      change(state, { isHiddenAppsDevicesInformationText: true }),
    // Everything goes back to the start, warning dates included, except that a hidden information
    // text stays hidden.
    [RESET]: ({ isHiddenAppsDevicesInformationText }) => ({
      ...initialState,
      isHiddenAppsDevicesInformationText,
    }),
  }),
);
