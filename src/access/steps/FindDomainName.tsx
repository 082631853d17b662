import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors } from '@/session';
import { Button } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import type { StepProps } from '../wizards/wizard';

import { EmailInput, getAddressErrorKey } from './EmailInput';
import { StepPage } from './StepPage';

const INPUT_LENGTH = 200;

function useFindDomainName({ step, callback }: StepProps) {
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
  const { isSending, send } = useSubmit(() => {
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
}

function FindDomainNameView(props: ReturnType<typeof useFindDomainName>) {
  const { email, errorMessage, isLoading, onChangeEmail, sendEmailProgramName } = props;
  const i18n = useTranslator();
  return (
    <StepPage
      title={i18n.t('findProgramNameTitle')}
      footer={
        <Button
          label={i18n.t('findProgramNameButton')}
          type={isLoading ? 'processing' : 'primary'}
          disabled={isLoading}
          onPress={sendEmailProgramName}
          testID="findProgram:id/send"
        />
      }
    >
      <EmailInput
        name={i18n.t('findProgramNameDescription')}
        value={email}
        onChangeText={onChangeEmail}
        error={errorMessage}
        maxLength={INPUT_LENGTH}
        returnKeyType="send"
        blurOnSubmit={false}
        onSubmitEditing={sendEmailProgramName}
        testID="findProgram:id/email"
      />
    </StepPage>
  );
}

export const WithFindDomainNameBase = withLogic(useFindDomainName);
/** Has the name of the programme mailed to a member who doesn't know it. */
export const FindDomainName = WithFindDomainNameBase(FindDomainNameView);
