import { useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { replaceBrAndATagsWithItsHrefAndReturnLinks } from '@/core/utils/parsers/html';

import { saveEAP } from '../../actions';
import { getOptions, getTask, isEAPLoading } from '../../selectors';
import type { EAPAnswer } from '../../types';
import type { AssistanceProps } from '../types';
import { useProvider } from '../useProvider';

const LEAST_DIGITS = 4;
const TIMES = ['morning', 'afternoon', 'evening'];

export const WithContactBase = withLogic(function useContact(props: AssistanceProps) {
  const { navigation, step, onNext } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const task = useAppSelector(getTask);
  const isLoading = useAppSelector(isEAPLoading);
  const concerns = useAppSelector(getOptions);
  const openPrivacy = useProvider(navigation);

  const times = TIMES.map((id) => ({ id, label: i18n.t(`eap.contact.${id}`) }));
  const [phone, setPhone] = useState('');
  const [timeId, setTimeId] = useState('afternoon');
  const [details, setDetails] = useState('');
  const [phoneError, setPhoneError] = useState('');
  const digits = phone.replace(/\D/g, '');
  const bestTime = times.find(({ id }) => id === timeId)!;

  const { isSending, send } = useSubmit<EAPAnswer>(() => {
    if (onNext) onNext(step);
    else {
      // The form is behind the member, also when they come back to this tab.
      navigation.popToTop();
      navigateFrom(navigation, ROUTES.me());
    }
  });

  const findError = () => {
    if (!digits) return i18n.t('eap.phoneNumber.empty');
    return digits.length < LEAST_DIGITS ? i18n.t('eap.phoneNumber.missingDigits') : '';
  };
  return {
    i18n,
    isLoading: isLoading && !Object.keys(task).length,
    phone,
    phoneError,
    times,
    bestTime,
    details,
    isSending,
    disclaimer:
      task.disclaimer_web && replaceBrAndATagsWithItsHrefAndReturnLinks(task.disclaimer_web),
    openPrivacy,
    onPhoneChange: setPhone,
    onDetailsChange: setDetails,
    onTimeChange: ({ id }: { id: string }) => setTimeId(id),
    onContact() {
      const error = findError();
      setPhoneError(error);
      if (error) {
        dispatch(addToast(TOAST_TYPES.DANGER, 'eapSavingWithoutData'));
        return;
      }
      const text = i18n.t('eap.contact.message', {
        weekDay: bestTime.label,
        phoneNumber: digits,
        additional: details,
      });
      const names = (concerns ?? []).map(({ headTitle }) => headTitle);
      send(() => dispatch(saveEAP(names, text)));
    },
  };
});
