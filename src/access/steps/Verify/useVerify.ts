/*
 * Keeps a new member on the verification step until their address is confirmed. On arrival it
 * records the step and asks for the mail; once the user record says verified, an effect runs the
 * check that starts the session.
 */
import { useEffect, useLayoutEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useBackKey } from '@/core/hooks/useBackKey';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, constants, selectors } from '@/session';
import { removeBackButton } from '@/ui';

import type { StepProps } from '../../wizards/wizard';
import { createResendToast } from '../VerifyPage';

export const WithVerifyBase = withLogic(function useVerify({ navigation }: StepProps) {
  const dispatch = useAppDispatch();
  const { email = '', isVerified } = useAppSelector(selectors.getUserInfo);
  const isUpdating = useAppSelector(selectors.isUpdatingUser);
  const isChecking = useAppSelector(selectors.isCheckingVerification);

  useLayoutEffect(() => {
    // The account is there: the steps before would only ask for it once more.
    removeBackButton(navigation);
    // The header button, the swipe and the back key are separate ways back, so each is closed by
    // itself.
    navigation.setOptions({ gestureEnabled: false });
  }, [navigation]);
  useBackKey(navigation, () => true);

  useEffect(() => {
    // Confirmed elsewhere: the record says so, and the check starts the session.
    if (isVerified) void dispatch(actions.verifyEmail(false));
  }, [dispatch, isVerified]);
  const begin = useEffectEvent(async () => {
    // Already confirmed on arrival: the effect above takes over, and no mail is needed.
    if (isVerified) return;
    const { verify } = constants.USER_REGISTRATION_STEPS;
    // The update may bring news of a confirmation. isVerified still has its value from before the
    // wait, so the next line reads the store anew and skips the mail if it's no longer needed.
    await dispatch(actions.updateUser({ currentRegistrationStep: verify }));
    if (dispatch((_, getState) => selectors.getUserInfo(getState()).isVerified)) return;
    await dispatch(actions.updateUser({ sendVerificationEmail: true }));
  });
  useEffect(() => void begin(), []);

  return {
    email,
    isVerified: Boolean(isVerified),
    isLoading: isUpdating || isChecking,
    checkVerification: () => void dispatch(actions.verifyEmail(true)),
    resendEmail() {
      void dispatch(actions.updateUser({ sendVerificationEmail: true }, createResendToast(email)));
    },
    // The logout isn't awaited; the wizard returns to its first screen at once.
    restart() {
      void dispatch(actions.logout());
      navigation.popToTop();
    },
  };
});
