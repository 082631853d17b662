/*
 * Holds the challenges slice as one flat record. A successful answer replaces its list whole, with
 * no merging, and a reset empties the lists again. The slice reducer is wrapped by persisted,
 * which is given the storage key and the names of the four flags to keep; the fetched lists are
 * not among them.
 */
import { RESET } from '@/app/requests';
import { persisted } from '@/app/persistence';
import type { PlainAction } from '@/app/state';

import { GET_ACTIVITY_LOGS, GET_ACTIVITY_UNITS, GET_STARTER_GOALS } from './actionTypes';
import { NAME } from './constants';
import type { ChallengesState } from './types';

type Answer = { data: Record<string, unknown>[] };

export const initialState: ChallengesState = {
  activityCategories: [],
  activityLogs: [],
  starterGoals: [],
  hasTrackedChallenge: false,
  isShownFirstActivityTrackModal: false,
  isHiddenActivityInformationText: false,
  carouselInstructionalSlideDismissed: false,
};

export function sliceReducer(
  state: ChallengesState | undefined = initialState,
  { type, payload }: PlainAction,
): ChallengesState {
  switch (type) {
    case GET_ACTIVITY_UNITS.SUCCESS:
      return { ...state, activityCategories: (payload as Answer).data };
    case GET_ACTIVITY_LOGS.SUCCESS:
      return { ...state, activityLogs: (payload as Answer).data };
    case GET_STARTER_GOALS.SUCCESS:
      return { ...state, starterGoals: (payload as Answer).data };
    // A reset starts again from initialState, so a field added later is cleared unless it is
    // copied here by name.
    case RESET:
      return {
        ...initialState,
        isShownFirstActivityTrackModal: state.isShownFirstActivityTrackModal,
        carouselInstructionalSlideDismissed: state.carouselInstructionalSlideDismissed,
        hasTrackedChallenge: state.hasTrackedChallenge,
      };
    default:
      // Other actions get the same object back, so readers that compare by identity see no change.
      return state;
  }
}

export const reducer = persisted<ChallengesState>(
  {
    key: NAME,
    read: (state) => state.challenges,
    keep: [
      'hasTrackedChallenge',
      'isShownFirstActivityTrackModal',
      'isHiddenActivityInformationText',
      'carouselInstructionalSlideDismissed',
    ],
    message: 'Failed to serialize challenges data',
  },
  sliceReducer,
);
