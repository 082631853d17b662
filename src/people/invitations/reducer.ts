import { RESET } from '@/core/requests';
import { persisted } from '@/core/persistence';
import type { PlainAction } from '@/core/state';

import { NAME } from './constants';
import type { InvitationsState } from './types';

export const initialState: InvitationsState = { isShownLearnFriendsAndFamilyModal: false };

export function sliceReducer(
  state: InvitationsState | undefined = initialState,
  { type }: PlainAction,
): InvitationsState {
  switch (type) {
    case RESET:
      return {
        ...initialState,
        isShownLearnFriendsAndFamilyModal: state.isShownLearnFriendsAndFamilyModal,
      };
    default:
      return state;
  }
}

export const reducer = persisted<InvitationsState>(
  {
    key: NAME,
    read: (state) => state.invitations,
    keep: ['isShownLearnFriendsAndFamilyModal'],
    message: 'Failed to serialize invitations data',
  },
  sliceReducer,
);
