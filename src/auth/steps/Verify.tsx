import { useEffect, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';

import { withLogic } from '@/app/logic';
import { useAppDispatch, useAppSelector } from '@/app/state';
import { useTranslator } from '@/app/useTranslator';
import { actions, constants, selectors } from '@/session';
import { removeBackButton } from '@/ui';

import type { StepProps } from '../wizards/wizard';

import { createResendToast, VerifyPage } from './VerifyPage';

function useVerify({ navigation }: StepProps) {
  const dispatch = useAppDispatch();
  const { email = '', isVerified } = useAppSelector(selectors.getUserInfo);
  const isUpdating = useAppSelector(selectors.isUpdatingUser);
  const isChecking = useAppSelector(selectors.isCheckingVerification);

  useLayoutEffect(() => {
    // The account is there: the steps before would only ask for it once more.
    removeBackButton(navigation);
    navigation.setOptions({ gestureEnabled: false });
  }, [navigation]);
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () =>
      navigation.isFocused(),
    );
    return () => listener.remove();
  }, [navigation]);

  useEffect(() => {
    const begin = async () => {
      const { verify } = constants.USER_REGISTRATION_STEPS;
      if (isVerified) {
        await dispatch(actions.verifyEmail(false));
      } else {
        await dispatch(actions.updateUser({ currentRegistrationStep: verify }));
        await dispatch(actions.updateUser({ sendVerificationEmail: true }));
      }
    };
    void begin();
    // Once: what the check finds out later must not send another mail.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    email,
    isVerified: Boolean(isVerified),
    isLoading: isUpdating || isChecking,
    checkVerification: () => void dispatch(actions.verifyEmail(true)),
    resendEmail() {
      void dispatch(actions.updateUser({ sendVerificationEmail: true }, createResendToast(email)));
    },
    restart() {
      void dispatch(actions.logout());
      navigation.popToTop();
    },
  };
}

function VerifyView({ isVerified, ...props }: ReturnType<typeof useVerify>) {
  const i18n = useTranslator();
  if (isVerified) return null;
  return (
    <VerifyPage
      {...props}
      title={i18n.t('verificationEmailTitle')}
      messages={[i18n.t('pleaseVerifyEmailMessage1'), i18n.t('pleaseVerifyEmailMessage2')]}
    />
  );
}

export const WithVerifyBase = withLogic(useVerify);
/** Waits until the new member has confirmed their address; then their session starts. */
export const Verify = WithVerifyBase(VerifyView);
