import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { escapeHtml } from '@/core/utils/parsers';
import { actions, constants, selectors } from '@/session';

import type { StepProps } from '../../wizards/wizard';
import { openHelp, SUPPORT_LINK } from '../helpModal';
import { useStepRequest } from '../useStepRequest';

const { HRIS_ID_STATUS, LOGIN_ITEM_IDS } = constants;

export const WithEmployeeIDVerificationBase = withLogic(function useEmployeeIDVerification({
  navigation,
  step,
  callback,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const employeeIDStatus = useAppSelector(selectors.getEmployeeIDStatus);
  const [texts, setTexts] = useState({ firstIDText: '', secondIDText: '' });
  const { firstIDText, secondIDText } = texts;
  const eitherFieldIsEmpty = !firstIDText || !secondIDText;
  const bothIDMatch = !eitherFieldIsEmpty && firstIDText === secondIDText;

  const clearIDCheckError = () => void dispatch(actions.clearEmployeeIDExistsError());
  const getInfoModalProps = () => {
    const help = `${i18n.t('notRegistered.infoModal.emailHelp')} ${SUPPORT_LINK}`;
    return {
      title: i18n.t('notRegistered.infoModal.title'),
      htmlText: [
        `<strong>${escapeHtml(secondIDText)}</strong> ${i18n.t('hrisEmployeeID.infoModal.notInSystem')}`,
        i18n.t('hrisEmployeeID.infoModal.administrator'),
        help,
      ].join('<br><br>'),
      buttons: [{ text: i18n.t('close'), onPress: clearIDCheckError }],
      isButtonVisible: false,
    };
  };

  const { isSending, send } = useStepRequest(() => {
    if (employeeIDStatus === HRIS_ID_STATUS.exists) callback(step, LOGIN_ITEM_IDS.register);
    if (employeeIDStatus === HRIS_ID_STATUS.doesnot_exist) {
      openHelp(navigation, getInfoModalProps());
    }
  });
  return {
    firstIDText,
    secondIDText,
    fieldError: eitherFieldIsEmpty || bothIDMatch ? '' : i18n.t('employeeIDNoMatch'),
    buttonEnabled: bothIDMatch,
    isCheckingEmployeeID: isSending,
    onChange: (name: keyof typeof texts) => (text: string) =>
      setTexts((before) => ({ ...before, [name]: text })),
    submit() {
      if (!bothIDMatch) return;
      // What an earlier id came to is no answer for this one.
      clearIDCheckError();
      send(() => dispatch(actions.checkEmployeeIDExists(secondIDText)));
    },
  };
});
