/*
 * Holds the username and password of the password step and leaves the request and its error texts
 * to usePasswordSignIn.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';

import { useUnfinishedRegistration } from '../../wizards/signInEvents';
import type { StepProps } from '../../wizards/wizard';
import { usePasswordSignIn } from '../usePasswordSignIn';

interface Props extends StepProps {
  username?: string;
}

const ERRORS = { wrong_password: { password: 'signIn.wrongPassword' } };

export const WithSignInPasswordBase = withLogic(function useSignInPassword({
  navigation,
  route,
  username: given,
}: Props) {
  // Fixed at the first render: the prop first, then the route parameter, then ''.
  const [username] = useState(given ?? String(route.params?.username ?? ''));
  const [password, setPassword] = useState('');
  const { isLogining, errorMessage, refuse, send } = usePasswordSignIn(ERRORS);
  useUnfinishedRegistration(navigation);
  return {
    username,
    password,
    isLogining,
    errorMessage,
    setPassword,
    // With '' as the password, refuse shows the missing_field text and nothing is sent.
    signIn: () => (password ? send(username, password) : refuse('missing_field')),
    onForgotPassword: () => navigation.push(ROUTES.resetPassword(), { email: username }),
  };
});
