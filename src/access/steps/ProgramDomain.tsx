import { useEffect, useState } from 'react';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';
import { Button, Input, Text } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import type { StepProps } from '../wizards/wizard';

import { openHelp, SUPPORT_LINK } from './helpModal';
import { NextButton } from './NextButton';
import { StepPage } from './StepPage';

const MAX_LENGTH = 40;
const QUARN_SIGN_IN_DELAY = 1000;

function useProgramDomain(props: StepProps) {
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

  const { isSending, send } = useSubmit(() => {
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
}

function ProgramDomainView(props: ReturnType<typeof useProgramDomain>) {
  const { text, error, isLoading, updateText, submit, showProgramCodeAlert } = props;
  const i18n = useTranslator();
  const isEnabled = text !== '';
  return (
    <StepPage
      title={i18n.t('signup')}
      footer={
        <NextButton
          isEnabled={isEnabled}
          isSending={isLoading}
          onPress={submit}
          testID="signup:id/next"
        />
      }
    >
      <Text>{i18n.t('programCode.instructions')}</Text>
      <Input
        name={i18n.t('programCodeLabel')}
        value={text}
        onChangeText={updateText}
        error={error}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={MAX_LENGTH}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => isEnabled && submit()}
        testID="signup:id/programCode"
      />
      <Button
        type="text"
        size="small"
        label={i18n.t('whatsMyProgramCode')}
        onPress={showProgramCodeAlert}
        testID="signup:id/whatsMyProgramCode"
      />
    </StepPage>
  );
}

export const WithProgramDomainBase = withLogic(useProgramDomain);
/** Asks for the code by which the employer's programme is known. */
export const ProgramDomain = WithProgramDomainBase(ProgramDomainView);
