import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { renderBackButton } from '@/ui';

import { getEAP } from '../../actions';
import { EAP } from '../../constants';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { getScreens, getTask } from '../../selectors';
import { MissingProvider } from '../MissingProvider';
import type { AssistanceProps } from '../types';

const ICON = 'hands-helping';

/** Who helps the employer's people, and with what. */
export function ReachGoal({ navigation, step, onNext, onSkip }: AssistanceProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { name: providerName } = useAppSelector(getTask);
  const icon = useAppSelector(getScreens)?.[EAP]?.icon_name;
  useEffect(() => void dispatch(getEAP()), [dispatch]);
  useLayoutEffect(() => {
    if (!step) renderBackButton(navigation);
  }, [navigation, step]);
  return (
    <OnboardingInfoScreen
      navigation={navigation}
      icon={icon || ICON}
      title={i18n.t('EAP.reachGoal.title')}
      bodyText={providerName && i18n.t('EAP.reachGoal.description', { providerName })}
      customBody={<MissingProvider />}
      textStyle={styles.centred}
      isEAP
      hasSkipGoBtns
      rightButtonLabel={i18n.t('EAP.tellMore')}
      go={() => (onNext ? onNext(step) : navigation.push(ROUTES.EAPSelectOptions()))}
      skip={() => (onSkip ? onSkip() : navigation.goBack())}
    />
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
});
