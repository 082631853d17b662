import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { setEAPOptions } from '../../actions';
import { getCheckboxOptionsSelector, getOptions, getTask } from '../../selectors';
import type { Concern } from '../../types';
import type { AssistanceProps } from '../types';
import { useProvider } from '../useProvider';

export const WithEAPSelectOptionsBase = withLogic(function useEAPSelectOptions(
  props: AssistanceProps,
) {
  const { navigation, step, onNext, onSkip } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const task = useAppSelector(getTask);
  const options = useAppSelector(getCheckboxOptionsSelector);
  const stored = useAppSelector(getOptions);
  const [selected, setSelected] = useState<Concern[]>(stored ?? []);
  const openPrivacy = useProvider(navigation);
  return {
    title: i18n.t('EAP.title'),
    subtitle: task.subtitle,
    options,
    selected,
    hasPrivacyPolicy: Boolean(task.privacyUrl),
    privacyLabel: i18n.t('EAP.privacyPolicy', { provider: task.name ?? '' }),
    goLabel: i18n.t('EAP.tellMore'),
    openPrivacy,
    toggleCheckbox: (concerns: Concern[]) =>
      setSelected(concerns.map((concern) => ({ ...concern, selected: true }))),
    go() {
      dispatch(setEAPOptions(selected));
      if (onNext) onNext(step);
      else navigateFrom(navigation, ROUTES.EAPContact());
    },
    skip: () => (onSkip ? onSkip() : navigation.goBack()),
  };
});
