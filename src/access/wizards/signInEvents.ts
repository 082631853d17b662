import { useEffect, useRef } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { constants, selectors } from '@/session';

import { useTopmost } from './useTopmost';
import type { StepProps } from './wizard';

/**
 * Goes on from a step when the platform has confirmed a SAML sign-on. After a failed check the member
 * stays on the step; its message is shown by the check itself.
 */
export function useSamlReturn({ step, callback }: Pick<StepProps, 'step' | 'callback'>): boolean {
  const isTopmost = useTopmost('samlStatus');
  const isChecking = useAppSelector(selectors.isCheckingSamlStatus);
  const error = useAppSelector(selectors.getCheckSamlStatusError);
  useRequestEnd(isChecking, () => {
    if (!error && isTopmost()) callback(step, constants.REGISTRATION_ITEM_IDS.saml);
  });
  return isChecking;
}

/** Goes on in the sign-up wizard when a sign-in finds a registration that stopped half-way. */
export function useUnfinishedRegistration(
  navigation: AppNavigation,
  isResumed: (registrationStep: string) => boolean = () => true,
): void {
  const isTopmost = useTopmost('registrationStep');
  const registrationStep = useAppSelector(selectors.getLoginRegistrationStep);
  const resume = useEffectEvent(() => {
    if (!isTopmost() || !isResumed(registrationStep)) return;
    navigation.push(ROUTES.signup(), { step: registrationStep });
  });
  const before = useRef(registrationStep);
  useEffect(() => {
    const isNew = !before.current && registrationStep;
    before.current = registrationStep;
    if (isNew) resume();
  }, [registrationStep]);
}
