/*
 * Builds the reducer of the challenges slice from one table of handlers, keyed by action type.
 * Records, people and invitations work on the whole slice, activities on its own branch, and the
 * goals, the wizard and the flags are handled here. The result is wrapped by persisted, which is
 * told to keep four flags, not the loaded data.
 */
import { keepEqual } from '@/core/keepEqual';
import { persisted } from '@/core/persistence';
import { change, createReducer, within } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import * as types from '../actionTypes';
import { NAME } from '../constants';
import type { ChallengesState, CreateChallengeStep, NewChallenge, RecommendedGoal } from '../types';

import { activityHandlers } from './activities';
import { initialState } from './initialState';
import { invitationHandlers } from './invitations';
import { peopleHandlers } from './people';
import { recordHandlers } from './records';

export { initialState } from './initialState';

type State = ChallengesState;
type Goals = 'recommendations' | 'recommendedGoals' | 'starterGoals';

/**
 * Takes the field's name first and returns its handler; the payload must carry the goals under
 * that same name.
 */
const loadGoals =
  (name: Goals) =>
  (state: State, payload: Record<Goals, RecommendedGoal[]>): State =>
    change(state, { [name]: keepEqual(state[name], payload[name]) });

/**
 * Sets the flag whatever the payload says; it cannot lower one.
 */
const raise =
  (flag: keyof State) =>
  (state: State): State =>
    change(state, { [flag]: true });

interface StepPayload {
  step: CreateChallengeStep;
  isReset?: boolean;
  isClear?: boolean;
}

/** The wizard's way so far; a step that was there before cuts off what came after it. */
function goToStep(state: State, { step, isReset, isClear }: StepPayload): State {
  // Clearing wins over the other two fields. Otherwise, with steps a, b, c, going to b leaves a,
  // b, and going to a new d gives a, b, c, d; with isReset the way is just the given step.
  if (isClear) return change(state, { createChallengeStep: undefined, createChallengeSteps: [] });
  const steps = isReset ? [] : state.createChallengeSteps;
  const index = steps.indexOf(step);
  return {
    ...state,
    createChallengeStep: step,
    createChallengeSteps: index < 0 ? [...steps, step] : steps.slice(0, index + 1),
  };
}

/**
 * Handlers are spread into one object, so a type that occurs twice would keep just its last
 * handler.
 */
const sliceReducer = createReducer(initialState, {
  ...recordHandlers,
  ...peopleHandlers,
  ...within('activities', activityHandlers),
  ...invitationHandlers,
  [types.GET_CHALLENGE_RECOMMENDATIONS.SUCCESS]: loadGoals('recommendations'),
  [types.GET_RECOMMENDED_GOALS.SUCCESS]: loadGoals('recommendedGoals'),
  [types.GET_STARTER_GOALS.SUCCESS]: loadGoals('starterGoals'),
  // A fragment is laid over the draft, its fields winning; without a fragment the draft is
  // emptied.
  [types.UPDATE_NEW_CHALLENGE]: (state, fragment?: NewChallenge) => ({
    ...state,
    newChallenge: fragment ? { ...state.newChallenge, ...fragment } : {},
  }),
  [types.UPDATE_CREATE_CHALLENGE_STEP]: goToStep,
  // Unlike the raised flags below, this one takes its value from the action and can go back to
  // false.
  [types.SET_USER_TRACKED_CHALLENGE_STATUS]: (state, hasTrackedChallenge: boolean) =>
    change(state, { hasTrackedChallenge }),
  [types.SHOW_FIRST_ACTIVITY_TRACK_MODAL]: raise('isShownFirstActivityTrackModal'),
  [types.HIDE_ACTIVITY_INFORMATION_TEXT]: raise('isHiddenActivityInformationText'),
  [types.DISMISS_CAROUSEL_INSTRUCTIONS]: raise('carouselInstructionalSlideDismissed'),
  // What the member has been shown once stays known on this phone.
  [RESET]: (state) => ({
    ...initialState,
    isShownFirstActivityTrackModal: state.isShownFirstActivityTrackModal,
    carouselInstructionalSlideDismissed: state.carouselInstructionalSlideDismissed,
    hasTrackedChallenge: state.hasTrackedChallenge,
  }),
});

export const reducer = persisted<State>(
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
