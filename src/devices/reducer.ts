import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import { FINISH_CONNECTING, GET_APPS_DEVICES, START_CONNECTING } from './actionTypes';
import type { AppsDevice, DevicesState } from './types';

export const initialState: DevicesState = {
  items: {},
  isConnecting: false,
  isSuccessfullyConnected: false,
  isHiddenAppsDevicesInformationText: false,
};

export function reducer(
  state: DevicesState | undefined = initialState,
  { type, payload }: PlainAction,
): DevicesState {
  switch (type) {
    case GET_APPS_DEVICES.SUCCESS:
      return {
        ...state,
        items: Object.fromEntries(
          (payload as { data: AppsDevice[] }).data.map((item) => [item.vendorId, item]),
        ),
      };
    case START_CONNECTING:
      return { ...state, isConnecting: true };
    case FINISH_CONNECTING:
      return { ...state, ...(payload as Partial<DevicesState>) };
    case RESET:
      return {
        ...initialState,
        isHiddenAppsDevicesInformationText: state.isHiddenAppsDevicesInformationText,
      };
    default:
      return state;
  }
}
