import { actions as core } from '@/core';
import { APP_RATING_DELAY, ENTITIES, TOAST_TYPES } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { request } from '@/core/request';
import { getRequestId } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { t } from '@/i18n';

import * as types from './actionTypes';
import * as service from './service';

/** The member has seen that only people of the programme can be invited to the event. */
export const hideEventNotification = (eventId: string | number): PlainAction => ({
  type: types.EDIT_EVENT.SUCCESS,
  payload: { data: { eventId, isNotificationShown: false }, isReplace: false },
});

export const joinEvent =
  (eventId: string | number, body: object = {}): AppThunk<Promise<unknown>> =>
  async (dispatch, _getState, { feed }) => {
    const event = await dispatch(
      request(types.JOIN_EVENT, () => service.joinEvent(eventId, body), {
        requestId: getRequestId(types.JOIN_EVENT.NAME, eventId),
        errorToast: {},
        isErrorStore: true,
      }),
    );
    if (!event) return undefined;
    const title = t('joiningEventToast.success.title', { eventName: event.eventName ?? '' });
    const message = t('joiningEventToast.success.messageName');
    dispatch(core.addToast(TOAST_TYPES.SUCCESS, undefined, message, title));
    dispatch(feed.actions.setStreamViewerMember(eventId, ENTITIES.event));
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return event;
  };
