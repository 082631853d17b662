/*
 * Asks for the confirmation mail as soon as the step is shown, then watches the session's enabled
 * external accounts. When the corporate one is among them, the linking action is dispatched and
 * the flow closes; until then the member can ask for another mail or a new check.
 */
import { useEffect, useRef } from 'react';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';

import { createResendToast } from '../../steps/VerifyPage';
import type { StepProps } from '../wizard';

export const WithCorporateAccountLinkVerifyBase = withLogic(function useCorporateAccountLinkVerify({
  quit,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const corporateAccountData = useAppSelector(selectors.getCorporateAccountData);
  // Without the fallback a missing address would be shown as the word `undefined`.
  const email = String(corporateAccountData.email ?? '');
  const isCorporateAccountLinked = useAppSelector((state) =>
    selectors.getEnabledExternalAccountNames(state).includes(constants.EXTERNAL_SERVICES.corporate),
  );

  const sendMail = useEffectEvent(
    () => void dispatch(actions.generateCorporateAccountLinkEmail(corporateAccountData)),
  );
  // No dependencies, so a change in the stored answers sends no second mail.
  useEffect(() => void sendMail(), []);

  const isLeaving = useRef(false);
  useEffect(() => {
    // The flow makes a new `quit` on every render, which runs this effect again; the ref keeps the
    // linking and the closing to one time.
    if (!isCorporateAccountLinked || isLeaving.current) return;
    isLeaving.current = true;
    void dispatch(actions.handleLinking());
    quit?.();
  }, [isCorporateAccountLinked, dispatch, quit]);

  return {
    title: i18n.t('corporateAccountLink.verification.title'),
    messages: [i18n.t('corporateAccountLink.verification.description')],
    email,
    isLoading: useAppSelector(selectors.isCheckingVerification),
    resendEmail() {
      void dispatch(
        actions.generateCorporateAccountLinkEmail(corporateAccountData, createResendToast(email)),
      );
    },
    checkVerification: () => void dispatch(actions.verifyEmail(true)),
  };
});
