/*
 * Decides how an e-mail address signs in. checkEmail dispatches the lookup, its answer reaches
 * registrationStatus through the store, and the handler given to useStepRequest turns it into the
 * next step, a sign-on or a message. Each answer serves once: it is cleared after use and again
 * before the next lookup.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { escapeHtml } from '@/core/utils/parsers';
import { actions, constants, selectors } from '@/session';
import { appFonts } from '@/theme';

import { sso } from '../../services/sso';
import { useSamlReturn, useUnfinishedRegistration } from '../../wizards/signInEvents';
import type { StepProps } from '../../wizards/wizard';
import { openHelp, SUPPORT_LINK } from '../helpModal';
import { useStepRequest } from '../useStepRequest';

const { LOGIN_ITEM_IDS, USER_REGISTRATION_STATUS } = constants;

export const WithSignInEmailBase = withLogic(function useSignInEmail(props: StepProps) {
  const { navigation, step, callback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const remembered = useAppSelector((state) => selectors.getUser(state).username);
  const isLogining = useAppSelector(selectors.isLogining);
  // The virtual care's new members get their account while they wait here.
  const isCreatingAccount = useAppSelector(selectors.isCreatingAccount);
  const registrationStatus = useAppSelector(selectors.getRegistrationStatus);
  const ssoLoginURL = useAppSelector(selectors.getSSOLoginURLNewFlow);
  // Turns an empty remembered name into undefined, which checkEmail takes as nothing to look up.
  const [username, setUsername] = useState<string | undefined>(remembered || undefined);
  const isCheckingSamlStatus = useSamlReturn(props);
  useUnfinishedRegistration(navigation);

  const showNotFoundModal = () => {
    // The address is the one part the member typed, so it alone is escaped before it joins the
    // HTML.
    const htmlText = [
      `<b>${escapeHtml(username ?? '')}</b> ${i18n.t('notRegistered.infoModal.notInSystem')}`,
      i18n.t('notRegistered.infoModal.correctEmail'),
      `${i18n.t('notRegistered.infoModal.emailHelp')} ${SUPPORT_LINK}`,
    ].join('<br><br>');
    const title = i18n.t('notRegistered.infoModal.title');
    const buttonTitle = i18n.t('close');
    openHelp(navigation, { title, buttonTitle, htmlText }, appFonts.smRegular);
  };

  const proceedNextStep = () => {
    // Without a matching status nothing happens, so a lookup that brought no answer leaves the
    // member here to try again.
    switch (registrationStatus) {
      case USER_REGISTRATION_STATUS.notFound:
        return showNotFoundModal();
      case USER_REGISTRATION_STATUS.registered:
        return callback(step, LOGIN_ITEM_IDS.signin, { username });
      case USER_REGISTRATION_STATUS.registeredSSO:
      // Registered or not, the member of a sign-on service is sent to the same login URL.
      case USER_REGISTRATION_STATUS.notRegisteredSSO:
        return sso.triggerSamlSSOFromNewLoginFlow(ssoLoginURL);
      case USER_REGISTRATION_STATUS.notRegistered:
        // What an abandoned sign-on has left behind would become part of the new account.
        dispatch(actions.clearUserSSOInfo());
        return callback(step, LOGIN_ITEM_IDS.register);
      case USER_REGISTRATION_STATUS.registeredQMZK:
        return sso.openQuarnLoginUrl();
    }
  };

  const { isSending, send } = useStepRequest(() => {
    // Who has gone on to another screen meanwhile is left in peace there.
    if (navigation.isFocused()) proceedNextStep();
    // Comes after the step, which reads the status, and outside the focus check, so that an unused
    // answer does not linger.
    dispatch(actions.clearRegistrationStatus());
  });
  return {
    username,
    isBusy: isSending || isLogining || isCheckingSamlStatus || isCreatingAccount,
    setUsername,
    checkEmail() {
      if (username === undefined) return;
      // The old status has to go before the lookup starts, for a later clear could remove the
      // fresh answer.
      send(() => {
        // A check that ended after its screen was left has told of another address.
        dispatch(actions.clearRegistrationStatus());
        return dispatch(actions.checkEmailRegistrationStatus(username));
      });
    },
    // The sign-up screen is pushed on top and this one stays mounted, which is why the handler
    // above asks for focus before it navigates.
    onSignUp: () => navigation.push(ROUTES.signup()),
  };
});
