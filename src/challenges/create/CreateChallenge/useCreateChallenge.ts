import { useCallback } from 'react';

import { ALERT_TIMEOUT_LONG, ENTITIES } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { hideKeyboardBeforePush } from '@/core/utils/modals';
import {
  actions,
  constants,
  selectors,
  services,
  type CreateChallengeStep,
  type NewChallenge,
} from '@/challenges/model';

import { closeCreation } from '../closeCreation';
import { NEXT_SCREENS_CONFIG, type WizardChoice } from '../nextScreens';
import { useBuilt } from '../useBuilt';

import { openDetails } from './openDetails';

export { NEXT_SCREENS_CONFIG } from '../nextScreens';

const { CREATE_CHALLENGE_STEPS: STEPS } = constants;

export interface CreateChallengeProps {
  navigation: AppNavigation;
  /** The goal gallery comes first. */
  step?: CreateChallengeStep;
  /** Closes the wizard where another screen draws it; its own routes it closes by itself. */
  onClose?: () => void;
}

/** Forgets what was built. */
const clear = (): AppThunk => (dispatch) => {
  dispatch(actions.updateNewChallenge());
  dispatch(actions.updateCreateChallengeStep(undefined, false, true));
};

/** Takes what a step has chosen. */
const merge =
  (fields: NewChallenge): AppThunk =>
  (dispatch, getState) => {
    const { frequency } = selectors.getNewChallenge(getState());
    // A new goal takes nothing of what was given up, or begun in another tab meanwhile.
    if (fields.solo) dispatch(actions.updateNewChallenge());
    // The duration counts the frequency's periods.
    const isSameFrequency = !fields.frequency || fields.frequency === frequency;
    dispatch(
      actions.updateNewChallenge(isSameFrequency ? fields : { ...fields, duration: undefined }),
    );
  };

/** The toast is read before the new challenge opens. */
const openLastCreated = (): AppThunk => (dispatch, getState) => {
  const id = selectors.getLastCreatedChallengeId(getState());
  if (id) dispatch(dispatchLater(ALERT_TIMEOUT_LONG, () => () => openDetails(id)));
};

export const WithCreateChallengeBase = withLogic(function useCreateChallenge({
  navigation,
  step = STEPS.personalGoal,
  onClose,
}: CreateChallengeProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isGoal = useBuilt().solo === 1;
  const challengeType = services.helper.getKindInSentence(
    isGoal ? ENTITIES.goal : ENTITIES.challenge,
  );

  const close = useCallback(() => {
    if (!closeCreation()) onClose?.();
  }, [onClose]);
  const operations = {
    // The steps hand over what they hold as they close.
    discard() {
      close();
      dispatch(clear());
      dispatch(actions.canceledCreatingChallengeToast(challengeType));
    },
    _finish() {
      close();
      dispatch(clear());
      dispatch(openLastCreated());
    },
  };

  const open = (next: CreateChallengeStep) => {
    const params = { step: next, onClose };
    dispatch(actions.updateCreateChallengeStep(next));
    if (step === STEPS.date) {
      hideKeyboardBeforePush(ROUTES.createChallenge(), params, navigation);
    } else navigation.push(ROUTES.createFlow(), { screen: ROUTES.createChallenge(), params });
  };

  /** Takes what a step has chosen, and opens the one that follows. */
  const openNextPage = ({ id, data }: WizardChoice) => {
    const next = NEXT_SCREENS_CONFIG[id] ?? {};
    const fields = next.getData?.() ?? data;
    if (fields) dispatch(merge(fields));
    if (next.action) operations[next.action]();
    if (next.step) open(next.step);
  };

  return {
    step,
    // The goal gallery has a heading of its own, and who opens it may have no mind to create anything.
    title:
      step === STEPS.personalGoal
        ? ''
        : i18n.t(`createChallenge.${isGoal ? 'navigatorTitleGoal' : 'navigatorTitle'}`),
    challengeType,
    challengeTypeTitle: i18n.t('createChallenge.typeTitle', { challengeType }),
    onClose: close,
    onPress: openNextPage,
  };
});
