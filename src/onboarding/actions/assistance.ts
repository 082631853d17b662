import { request } from '@/core/request';
import { addToast, TOAST_TYPES } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { Concern, EAPAnswer } from '../types';

/** Who helps the employer's people. */
export const getEAP = () => request(types.GET_EAP, service.getEAP);

export const setEAPOptions = (options: Concern[]): PlainAction => ({
  type: types.SET_EAP_OPTIONS,
  payload: options,
});

/** Asks the provider to call the member. The platform says in its own words that it has done so. */
export const saveEAP =
  (concerns: string[], details: string): AppThunk<Promise<EAPAnswer | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(types.SAVE_EAP, () => service.saveEAP({ concerns, details }), { errorToast: {} }),
    );
    if (answer) {
      const { message, displayMessage } = answer;
      dispatch(addToast(TOAST_TYPES.SUCCESS, undefined, displayMessage, message));
    }
    return answer;
  };
