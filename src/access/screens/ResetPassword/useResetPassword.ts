import { useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors } from '@/session';

import { getAddressErrorKey } from '../../steps/EmailInput';

interface Props extends ScreenProps {
  /** The address that the member has typed before. */
  email?: string;
}

export const WithResetPasswordBase = withLogic(function useResetPassword({
  navigation,
  email: given = '',
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectors.isResetingPassword);
  const error = useAppSelector(selectors.getResetPasswordError) as
    { errorCode?: string } | undefined;
  const [email, setEmail] = useState(given);
  const [showError, setShowError] = useState(false);

  useEffect(() => {
    // What was said of an earlier address is not true of this one.
    dispatch(actions.clearResetPasswordError());
  }, [dispatch]);
  useRequestEnd(isLoading, () => {
    if (!error) navigation.goBack();
  });

  const errorKey = getAddressErrorKey(error?.errorCode) ?? 'resetPasswordNotCompleted';
  return {
    i18n,
    email,
    isLoading,
    errorMessage: showError && error ? i18n.t(errorKey) : '',
    onChangeEmail(text: string) {
      setEmail(text);
      if (!error) return;
      dispatch(actions.clearResetPasswordError());
      setShowError(false);
    },
    sendResetEmail() {
      setShowError(true);
      void dispatch(actions.resetPassword(email));
    },
  };
});
