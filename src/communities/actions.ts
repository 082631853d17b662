import type { PlainAction } from '@/core/state';

import * as types from './actionTypes';

/** The member has seen that only people of the programme can be invited to the community. */
export const hideCommunityNotification = (id: string | number): PlainAction => ({
  type: types.EDIT_COMMUNITY.SUCCESS,
  payload: { data: { id, isNotificationShown: false }, isReplace: false },
});
