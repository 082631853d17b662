import { useEffect, useState } from 'react';

import { SEARCH_INPUT_DELAY } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { isEmail } from '@/core/utils/validation';

import * as actions from '../actions';
import { USER_CHECK_ICON, USER_CLOCK_ICON } from '../constants';
import * as selectors from '../selectors';
import type { Id, PlatformInvitation } from '../types';

export interface InviteByEmailProps {
  navigation: AppNavigation;
  title?: string;
}

/** The id under which the request for a typed address runs. */
const NO_USER = 0;

/** Who has the address in the field, if anybody. */
function useUserByEmail(email: string): Id | undefined {
  const dispatch = useAppDispatch();
  const [askedFor, setAskedFor] = useState('');
  const userByEmail = useAppSelector(selectors.getUserByEmail);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (askedFor === email) return;
      dispatch(actions.clearUserByEmail());
      setAskedFor(email);
      if (isEmail(email)) void dispatch(actions.getUserByEmail(email));
    }, SEARCH_INPUT_DELAY);
    return () => clearTimeout(timer);
  }, [askedFor, dispatch, email]);
  useEffect(() => {
    dispatch(actions.clearUserByEmail());
  }, [dispatch]);
  // Somebody else's address may have been typed since.
  return askedFor === email ? (userByEmail ?? undefined) : undefined;
}

export const WithInviteByEmailBase = withLogic(function useInviteByEmail({
  title,
}: InviteByEmailProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [email, onChangeEmail] = useState('');
  const address = email.trim();
  const isSending = useAppSelector((state) =>
    selectors.isSendingPlatformInvitation(state, NO_USER),
  );
  const { send } = useSubmit(() => {}, { canRepeat: true });
  useEffect(() => {
    void dispatch(actions.getPlatformInvitations());
  }, [dispatch]);
  return {
    i18n,
    title: title ?? i18n.t('invite'),
    email,
    onChangeEmail,
    isEnabled: isEmail(address),
    isSending,
    hasFailed: useAppSelector(selectors.isPlatformInvitationsUnanswered),
    retry: () => void dispatch(actions.getPlatformInvitations()),
    userByEmail: useUserByEmail(address),
    onInvite: () => send(() => dispatch(actions.sendPlatformInvitations(address, NO_USER, true))),
    platformInvitations: useAppSelector(selectors.getPlatformInvitationsWithEmail),
    isLoading: useAppSelector(selectors.isLoadingPlatformInvitations),
  };
});

/** Whether somebody has the address by now. */
export const getIconName = ({ invitee_user_id: userId }: PlatformInvitation): string =>
  userId ? USER_CHECK_ICON : USER_CLOCK_ICON;
