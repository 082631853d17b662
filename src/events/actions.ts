import type { PlainAction } from '@/core/state';

import * as types from './actionTypes';

/** The member has seen that only people of the programme can be invited to the event. */
export const hideEventNotification = (eventId: string | number): PlainAction => ({
  type: types.EDIT_EVENT.SUCCESS,
  payload: { data: { eventId, isNotificationShown: false }, isReplace: false },
});
