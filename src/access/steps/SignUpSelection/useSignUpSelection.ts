/*
 * Prepares the programme for a new account and handles each way of creating one. The screen has to
 * call clear when it appears, since that is what ends the first loading state. A social sign-up
 * goes from token to profile to store and then to the wizard; the address goes to the wizard
 * directly, and SAML leaves through sso.
 */
import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';

import { sso } from '../../services/sso';
import {
  SOCIAL_SERVICES,
  useSocialSignIn,
  type SocialService,
} from '../../services/useSocialSignIn';
import { useSamlReturn } from '../../wizards/signInEvents';
import type { StepProps } from '../../wizards/wizard';

const { DELAY_RENDER_TIME, REGISTRATION_ITEM_IDS } = constants;

/**
 * Apple is logged as sign_up with a method, the others under a name of their own, such as
 * Registration_ViaFacebook.
 */
const logSocialSignUp = (service: SocialService) =>
  service === 'Apple'
    ? tracker.logEvent('sign_up', { method: 'apple' })
    : tracker.logEvent(`Registration_Via${service}`);

export const WithSignUpSelectionBase = withLogic(function useSignUpSelection(props: StepProps) {
  const { step, callback } = props;
  const dispatch = useAppDispatch();
  const { setTimeout } = useTimers();
  const { signIn, failureOf } = useSocialSignIn();
  const company = useAppSelector(selectors.getCompany);
  const isOnlySamlEnabled = useAppSelector(selectors.isOnlySamlEnabled);
  const hasCompanyError = Boolean(useAppSelector(selectors.getCompanyError));
  const isCheckingSamlStatus = useSamlReturn(props);
  // The programme that the member has named, in an edition with one of its own too.
  const [programName] = useState(company.enteredProgramName);
  const [wait, setWait] = useState(true);
  // Starts as true, so that nothing can be chosen before clear has run to its end.
  const [isLoading, setLoading] = useState(true);

  const samlSignUp = () => {
    tracker.logEvent('sign_up', { method: 'saml' });
    sso.triggerSamlSSO(company);
  };
  // What is known of the programme on arrival decides.
  const begin = useEffectEvent(() => {
    // With SAML alone the sign-on starts at once and the choices follow after DELAY_RENDER_TIME;
    // otherwise the delay is 0.
    setTimeout(() => setWait(false), isOnlySamlEnabled ? DELAY_RENDER_TIME : 0);
    if (isOnlySamlEnabled) samlSignUp();
  });
  useEffect(() => void begin(), []);

  return {
    wait,
    isLoading: isLoading || isCheckingSamlStatus,
    // Without the programme no account can be created.
    hasFailed: hasCompanyError && !isLoading,
    /** Forgets an earlier choice, and a company that was found by its PIN. */
    async clear() {
      // Set first, as it also hides an old failure. The old error is cleared before the reset, so
      // one that is there afterwards comes from this attempt.
      setLoading(true);
      dispatch(actions.clearUserSSOInfo());
      dispatch(actions.clearCompanyConfigurationError());
      await dispatch(actions.resetCompanyConfiguration(programName));
      setLoading(false);
    },
    // The token and service are spread in after the profile and win over fields of the same name.
    // The store is filled before callback, so the next step finds the profile there.
    socialSignUp: (service: SocialService) =>
      signIn(service, (token) =>
        SOCIAL_SERVICES[service].me((profile: object) => {
          logSocialSignUp(service);
          dispatch(actions.updateUserSSOInfo({ ...profile, token, ssotype: service }));
          callback(step, service);
        }, failureOf(service)),
      ),
    emailSignUp() {
      tracker.logEvent('Registration_ViaEmail');
      callback(step, REGISTRATION_ITEM_IDS.email);
    },
    samlSignUp,
  };
});
