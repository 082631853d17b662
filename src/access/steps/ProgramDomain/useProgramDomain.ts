import { useEffect, useState } from 'react';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { addToast, isRefusal, TOAST_TYPES } from '@/core/requests';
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
  const isQMZKSSOEnabled = useAppSelector(selectors.isQMZKSSOEnabled);
  const isQuarnEdition = useAppSelector(isQuarn);
  const [text, setText] = useState('');
  const [isUnknown, setUnknown] = useState(false);

  useEffect(() => {
    dispatch(actions.clearCompanyConfiguration());
    tracker.logEvent('ProgramCode_VisitPage');
  }, [dispatch]);

  const { isSending, send } = useStepRequest((_company, failure) => {
    if (failure && !isRefusal(failure)) {
      dispatch(addToast(TOAST_TYPES.DANGER));
      return;
    }
    setUnknown(Boolean(failure));
    tracker.logEvent(failure ? 'ProgramCode_Invalid' : 'ProgramCode_Success');
    if (failure) return;
    callback(step);
    // The virtual care's own sign-up lies above; its members sign in when they come back from it. Those
    // who are back already are on their way.
    if (isQuarnEdition && isQMZKSSOEnabled) {
      const openSignIn = () => navigation.isFocused() && navigation.push(ROUTES.signInFlow());
      setTimeout(openSignIn, QUARN_SIGN_IN_DELAY);
    }
  });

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
    error: isUnknown ? i18n.t('program_not_found') : '',
    isLoading: isSending,
    updateText(next: string) {
      setUnknown(false);
      setText(next);
    },
    submit() {
      setUnknown(false);
      // Whoever a partner has told of belongs to the programme named before.
      dispatch(actions.clearUserSSOInfo());
      const skipSubdomainSave = Boolean(avoidDataSubmissionCallback);
      send(() =>
        dispatch(
          actions.getProgramConfigurations(
            { programName: text, skipSubdomainSave },
            { isThrowing: true },
          ),
        ),
      );
    },
    findDomainName() {
      setUnknown(false);
      callback(step, constants.REGISTRATION_ITEM_IDS.findProgramDomain);
    },
    showProgramCodeAlert() {
      tracker.logEvent('ProgramCode_Help');
      openHelp(navigation, getInfoModalProps());
    },
  };
});
