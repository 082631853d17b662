/*
 * Keeps the address and password of the sign-in page, refuses empty entries and passes complete
 * ones to usePasswordSignIn. The wrapped result is a function that takes the view to supply with
 * these props.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/session';

import type { StepProps } from '../../wizards/wizard';
import { usePasswordSignIn } from '../usePasswordSignIn';

const ERRORS = {
  wrong_password: { password: 'signIn.invalidLogin' },
  missing_email_address: { username: 'signIn.missingEmail' },
};

export const WithSignInBase = withLogic(function useSignIn({ navigation }: StepProps) {
  const remembered = useAppSelector((state) => selectors.getUser(state).username);
  const query = useAppSelector(selectors.getLoginQueryParams);
  // With ?? even an empty username from the query takes precedence over the remembered one.
  const [username, setUsername] = useState(query.username ?? remembered);
  const [password, setPassword] = useState(query.token ?? '');
  const { refuse, send, ...request } = usePasswordSignIn(ERRORS);
  return {
    ...request,
    username,
    password,
    setUsername,
    setPassword,
    // Each refusal ends the attempt before send, so a request goes out only with both values
    // present.
    signIn() {
      if (!username) refuse('missing_email_address');
      else if (!password) refuse('missing_field');
      else send(username, password);
    },
    onForgotPassword: () => navigation.push(ROUTES.resetPassword()),
  };
});
