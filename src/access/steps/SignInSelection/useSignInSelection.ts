/*
 * Decides when the sign-in choices may appear and what each of them does. Once the programme is
 * ready, begin sets the timer that ends wait and, where SAML is the sole way in, starts that
 * sign-on too. Social sign-in, the address and the advanced way end in the wizard's callback,
 * while SAML and the partner's sign-on go out through sso.
 */
import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';

import { sso } from '../../services/sso';
import { useSocialSignIn, type SocialService } from '../../services/useSocialSignIn';
import { useSamlReturn, useUnfinishedRegistration } from '../../wizards/signInEvents';
import { useEditionProgram } from '../../wizards/useEditionProgram';
import type { StepProps } from '../../wizards/wizard';

const { DELAY_RENDER_TIME, LOGIN_ITEM_IDS, SSO_CONTEXT } = constants;

interface Props extends StepProps {
  /** False on a step that the wizard has opened: the programme has been named by then. */
  isAdvancedShown?: boolean;
}

export const WithSignInSelectionBase = withLogic(function useSignInSelection(props: Props) {
  const { navigation, step, callback, isAdvancedShown } = props;
  const dispatch = useAppDispatch();
  const { setTimeout } = useTimers();
  const { signIn: signInSocially } = useSocialSignIn();
  const partnerSso = useAppSelector(selectors.getPartner).sso;
  const company = useAppSelector(selectors.getCompany);
  const isOnlySamlEnabled = useAppSelector(selectors.isOnlySamlEnabled);
  const isRetail = useAppSelector(selectors.isRetail);
  // Anything but an explicit false, undefined included, counts as shown.
  const isProgramReady = useEditionProgram(isAdvancedShown !== false, { isEachVisit: true });
  const [wait, setWait] = useState(true);
  const isCheckingSamlStatus = useSamlReturn(props);
  useUnfinishedRegistration(navigation);

  const samlSignIn = () => {
    tracker.logEvent('login', { method: 'saml' });
    sso.triggerSamlSSO(company);
  };
  // What is known of the programme on arrival decides.
  const begin = useEffectEvent(() => {
    // wait never returns to true, so readiness that comes back after the choices have appeared
    // starts nothing again.
    if (!isProgramReady || !wait) return;
    // The delay is DELAY_RENDER_TIME when SAML starts by itself, and 0 otherwise.
    setTimeout(() => setWait(false), isOnlySamlEnabled ? DELAY_RENDER_TIME : 0);
    if (isOnlySamlEnabled) samlSignIn();
  });
  // Readiness alone triggers begin. As an effect event it can read the other values without being
  // run again when they change.
  useEffect(() => void begin(), [isProgramReady]);

  return {
    wait,
    isLoading: isCheckingSamlStatus || !isProgramReady,
    partnerLabels: partnerSso && (partnerSso.label_login ?? {}),
    isAdvancedOffered: isAdvancedShown !== false && !isRetail,
    samlSignIn,
    signInPartnerSSO() {
      tracker.logEvent('login', { method: 'partnerSSO' });
      sso.triggerSSO({ target: partnerSso?.uri ?? '' }, SSO_CONTEXT.signIn);
    },
    // callback waits for the token; a sign-in that yields none leaves the wizard on this step.
    socialSignIn: (service: SocialService) =>
      signInSocially(service, (token) => {
        tracker.logEvent('login', { method: service.toLowerCase() });
        callback(step, service, { ssotype: service, token });
      }),
    signIn: () => callback(step),
    advancedSignIn: () => callback(step, LOGIN_ITEM_IDS.advanced),
    toggleRemember: () => dispatch(actions.toggleRememberMe()),
  };
});
