import { useRef, useState } from 'react';

import { addToast, TOAST_TYPES, type ErrorBody } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, hasGuard, selectors } from '@/session';

/** A text's key under each field. */
interface FieldErrors {
  username?: string;
  password?: string;
}

/** What the platform's refusals say under the fields of every sign-in. */
const COMMON: Record<string, FieldErrors> = {
  account_not_found: { password: 'signIn.invalidLogin' },
  account_lock: { password: 'signIn.accountLocked' },
  missing_field: { password: 'signIn.missingPassword' },
};

/** Signs in with a password. What is wrong stands under a field, or in a toast when it is none's. */
export function usePasswordSignIn(own: Record<string, FieldErrors>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLogining = useAppSelector(selectors.isLogining);
  const loginError = useAppSelector(selectors.getLoginError);
  const [errors, setErrors] = useState<FieldErrors>({});
  const isSender = useRef(false);

  const setErrorString = ({ errorCode = '', displayMessage }: ErrorBody) => {
    const found = new Map(Object.entries({ ...COMMON, ...own })).get(errorCode);
    if (found) {
      setErrors(found);
      return;
    }
    const title =
      errorCode === 'invalid_password'
        ? 'registration.login.resetPasswordHeading'
        : 'registration.login.errorHeading';
    const message = displayMessage || i18n.t('registration.generalError');
    dispatch(addToast(TOAST_TYPES.DANGER, undefined, message, i18n.t(title)));
  };

  useRequestEnd(isLogining, () => {
    // The wizards above this screen sign in too, and tell of their failures themselves.
    // The session also starts when a part of its data fails to load.
    if (isSender.current && loginError && !hasGuard()) setErrorString(loginError as ErrorBody);
    isSender.current = false;
  });

  return {
    isLogining,
    errorMessageUsername: errors.username && i18n.t(errors.username),
    errorMessage: errors.password && i18n.t(errors.password),
    refuse: (errorCode: string) => setErrorString({ errorCode }),
    send(typed: string, password: string) {
      const username = typed.trim();
      setErrors({});
      dispatch(actions.clearLoginError());
      dispatch(actions.updateRememberEmail(username, true));
      tracker.logEvent('login', { method: 'tavlin' });
      isSender.current = true;
      void dispatch(actions.login({ username, password, rememberMe: true }));
    },
  };
}
