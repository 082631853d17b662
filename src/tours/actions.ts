import { retrieveCurrentUserInfo } from '@/core/actions';
import { hasSucceeded, request } from '@/core/request';
import type { AppThunk, PlainAction } from '@/core/state';

import { FINISH_PRODUCT_TOUR, FINISH_TOUR } from './actionTypes';
import * as service from './service';
import type { SavedTourKey } from './types';

/** Remembers on this phone that a tour or an announcement is done. */
export const finishTour = (type: SavedTourKey): PlainAction => ({
  type: FINISH_TOUR.SUCCESS,
  payload: { type },
});

/** Tells the platform that the member knows the product tour. A failure stays silent: nobody waits. */
export const finishProductTour =
  (body: object = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(FINISH_PRODUCT_TOUR, () => service.completeProductTour(body)),
    );
    if (hasSucceeded(answer)) await dispatch(retrieveCurrentUserInfo());
  };
