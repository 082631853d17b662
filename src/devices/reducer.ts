import { change, createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import { FINISH_CONNECTING, GET_APPS_DEVICES, START_CONNECTING } from './actionTypes';
import type { AppsDevice, DevicesState } from './types';

export const initialState: DevicesState = {
  items: {},
  isConnecting: false,
  isSuccessfullyConnected: false,
  isHiddenAppsDevicesInformationText: false,
};

export const reducer = createReducer(initialState, {
  [GET_APPS_DEVICES.SUCCESS]: (state, { data }: { data: AppsDevice[] }) =>
    change(state, { items: Object.fromEntries(data.map((item) => [item.vendorId, item])) }),
  [START_CONNECTING]: (state) => change(state, { isConnecting: true }),
  [FINISH_CONNECTING]: (state, outcome: Partial<DevicesState>) => change(state, outcome),
  [RESET]: ({ isHiddenAppsDevicesInformationText }) => ({
    ...initialState,
    isHiddenAppsDevicesInformationText,
  }),
});
