/*
 * Keeps the address for the password reset, sends the request and turns a stored error into a
 * message. Sending runs through useSubmit, which also gets the step that closes the screen and
 * tells whether a request is under way.
 */
import { useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import { closeScreen } from '@/core/closeScreen';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors } from '@/session';

import { getAddressErrorKey } from '../../steps/EmailInput';

interface Props extends ScreenProps {
  /** The address that the member has typed before. */
  email?: string;
}

export const WithResetPasswordBase = withLogic(function useResetPassword({
  navigation,
  route,
  email: given = '',
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectors.getResetPasswordError) as
    { errorCode?: string } | undefined;
  const [email, setEmail] = useState(given);
  // The message needs both this flag and a stored error, so one left from an earlier visit does
  // not flash up before the effect clears it.
  const [showError, setShowError] = useState(false);

  useEffect(() => {
    // What was said of an earlier address is not true of this one.
    dispatch(actions.clearResetPasswordError());
  }, [dispatch]);
  const { isSending, send } = useSubmit(() => closeScreen({ navigation, route }));

  const errorKey = getAddressErrorKey(error?.errorCode) ?? 'resetPasswordNotCompleted';
  return {
    i18n,
    email,
    isLoading: isSending,
    errorMessage: showError && error ? i18n.t(errorKey) : '',
    onChangeEmail(text: string) {
      setEmail(text);
      if (!error) return;
      dispatch(actions.clearResetPasswordError());
      setShowError(false);
    },
    sendResetEmail() {
      setShowError(true);
      // Hands over a function and not a request already started, which leaves the start to
      // useSubmit.
      send(() => dispatch(actions.resetPassword(email)));
    },
  };
});
