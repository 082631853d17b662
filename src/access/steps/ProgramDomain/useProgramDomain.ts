import { useEffect, useState } from 'react';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';

import type { StepProps } from '../../wizards/wizard';
import { openHelp, SUPPORT_LINK } from '../helpModal';
import { useStepRequest } from '../useStepRequest';

const QUARN_SIGN_IN_DELAY = 1000;

export const WithProgramDomainBase = withLogic(function useProgramDomain(props: StepProps) {
  const { navigation, step, callback, avoidDataSubmissionCallback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { setTimeout } = useTimers();
  const hasError = Boolean(useAppSelector(selectors.getCompanyError));
  const isQMZKSSOEnabled = useAppSelector(selectors.isQMZKSSOEnabled);
  const isQuarnEdition = useAppSelector(isQuarn);
  const [text, setText] = useState('');

  useEffect(() => {
    dispatch(actions.clearCompanyConfiguration());
    tracker.logEvent('ProgramCode_VisitPage');
  }, [dispatch]);

  const { isSending, send } = useStepRequest(() => {
    tracker.logEvent(hasError ? 'ProgramCode_Invalid' : 'ProgramCode_Success');
    if (hasError) return;
    callback(step);
    // The virtual care's own sign-up lies above; its members sign in when they come back from it. Those
    // who are back already are on their way.
    if (isQuarnEdition && isQMZKSSOEnabled) {
      const openSignIn = () => navigation.isFocused() && navigation.push(ROUTES.signInFlow());
      setTimeout(openSignIn, QUARN_SIGN_IN_DELAY);
    }
  });

  const clearError = () => {
    if (hasError) dispatch(actions.clearCompanyConfigurationError());
  };
  const getInfoModalProps = () => ({
    title: i18n.t('whatsMyProgramCode'),
    buttonTitle: i18n.t('close'),
    htmlText: [
      i18n.t('programCode.infoModal.unique'),
      i18n.t('programCode.infoModal.support', { supportEmail: SUPPORT_LINK }),
    ].join('<br><br>'),
  });
  return {
    text,
    error: hasError ? i18n.t('program_not_found') : '',
    isLoading: isSending,
    updateText(next: string) {
      clearError();
      setText(next);
    },
    submit() {
      clearError();
      // Whoever a partner has told of belongs to the programme named before.
      dispatch(actions.clearUserSSOInfo());
      const skipSubdomainSave = Boolean(avoidDataSubmissionCallback);
      send(() =>
        dispatch(actions.getProgramConfigurations({ programName: text, skipSubdomainSave })),
      );
    },
    findDomainName() {
      clearError();
      callback(step, constants.REGISTRATION_ITEM_IDS.findProgramDomain);
    },
    showProgramCodeAlert() {
      tracker.logEvent('ProgramCode_Help');
      openHelp(navigation, getInfoModalProps());
    },
  };
});
