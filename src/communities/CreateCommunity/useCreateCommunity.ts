import { ALERT_TIMEOUT_LONG } from '@/core/constants';
import { closeWizard } from '@/core/closeScreen';
import { dispatchLater } from '@/core/later';
import { withLogic } from '@/core/logic';
import { navigate, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';

import * as actions from '../actions';
import { getLastCreatedCommunityId } from '../selectors';
import type { CreateStep } from '../types';

import { NEXT_SCREENS_CONFIG, type StepMessage } from './nextScreens';

export interface CreateCommunityProps {
  navigation: AppNavigation;
  /** The name comes first. */
  step?: CreateStep;
  /** The opener's way of closing what it has opened. */
  onClose?: () => void;
  onDone?: (isDone?: boolean) => void;
}

/** Leaves the wizard for the community that it has made. */
const openCreated =
  (onClose?: () => void): AppThunk =>
  (dispatch, getState) => {
    const id = getLastCreatedCommunityId(getState());
    // Whoever has left the wizard meanwhile stays where they are.
    if (!closeWizard(ROUTES.createCommunity())) return;
    onClose?.();
    // The screens below take their places first.
    setTimeout(() => navigate(ROUTES.communityDetails(), { id }), 0);
  };

export const WithCreateCommunityBase = withLogic(function useCreateCommunity({
  navigation,
  onClose,
  onDone,
}: CreateCommunityProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  return {
    title: i18n.t('createCommunityFlow.navigatorTitle'),
    clear: () => dispatch(actions.updateNewCommunity()),
    /** Takes what a step has chosen, and opens the one that follows. */
    onPress({ id, data }: StepMessage) {
      const { step, getData, action } = NEXT_SCREENS_CONFIG[id] ?? {};
      const fields = getData?.(data);
      if (fields) dispatch(actions.updateNewCommunity(fields));
      // The toast is read over the last step.
      if (action) dispatch(dispatchLater(ALERT_TIMEOUT_LONG, () => openCreated(onClose)));
      if (!step) return;
      dispatch(actions.updateCreateCommunityStep(step));
      navigation.push(ROUTES.createFlow(), {
        screen: ROUTES.createCommunity(),
        params: { step, onClose, onDone },
      });
    },
  };
});
