import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors } from '@/session';

import type { StepProps } from '../../wizards/wizard';
import { getAddressErrorKey } from '../EmailInput';
import { useStepRequest } from '../useStepRequest';

export const WithFindDomainNameBase = withLogic(function useFindDomainName({
  step,
  callback,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectors.getEmailProgramNameError) as
    { errorCode?: string } | undefined;
  const [email, setEmail] = useState('');
  const [errorMessage, setErrorMessage] = useState('');

  const defineErrorMessage = (errorCode = '') => {
    if (errorCode === 'server_error') {
      const [title, message] = [i18n.t('findProgramErrorTitle'), i18n.t('findProgramErrorMessage')];
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, message, title));
    } else {
      const key = getAddressErrorKey(errorCode) ?? 'deepLinks.requestCouldNotBeCompleted';
      setErrorMessage(i18n.t(key));
    }
  };
  const { isSending, send } = useStepRequest(() => {
    if (error) defineErrorMessage(error.errorCode);
    else callback(step);
  });

  const clearError = () => {
    if (error) dispatch(actions.clearEmailProgramNameError());
    setErrorMessage('');
  };
  return {
    email,
    errorMessage,
    isLoading: isSending,
    onChangeEmail(text: string) {
      clearError();
      setEmail(text);
    },
    sendEmailProgramName() {
      clearError();
      send(() => dispatch(actions.getEmailProgramName(email)));
    },
  };
});
