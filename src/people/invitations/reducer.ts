import { persisted } from '@/core/persistence';
import { createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import { NAME } from './constants';
import type { InvitationsState } from './types';

export const initialState: InvitationsState = { isShownLearnFriendsAndFamilyModal: false };

export const reducer = persisted<InvitationsState>(
  {
    key: NAME,
    read: (state) => state.invitations,
    keep: ['isShownLearnFriendsAndFamilyModal'],
    message: 'Failed to serialize invitations data',
  },
  createReducer(initialState, {
    [RESET]: ({ isShownLearnFriendsAndFamilyModal }) => ({
      ...initialState,
      isShownLearnFriendsAndFamilyModal,
    }),
  }),
);
