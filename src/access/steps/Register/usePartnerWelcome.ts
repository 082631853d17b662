/*
 * Opens a greeting shortly after mounting, for the sign-on types listed in
 * EXTERNAL_SERVICES_NO_MODAL. The effect merely starts a timer; whether to greet is decided when
 * it fires.
 */
import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { constants, selectors } from '@/session';

import { getPartnerText } from '../../services/partnerText';

const WELCOME_DELAY = 1000;

/** A partner greets those who come from its own sign-on. */
export function usePartnerWelcome(navigation: AppNavigation, showInfoModal = true): void {
  const i18n = useTranslator();
  const { setTimeout } = useTimers();
  const texts = useAppSelector(selectors.getPartnerSsoSignUpModal);
  const { ssotype = '', firstName = '' } = useAppSelector(selectors.getSsoDetails);

  const welcome = useEffectEvent(() => {
    const isGreeted = constants.EXTERNAL_SERVICES_NO_MODAL.includes(ssotype);
    // The partner may have no texts, and the member may have left the screen during the delay; in
    // both cases nothing opens.
    if (!showInfoModal || !texts || !isGreeted || !navigation.isFocused()) return;
    const textOf = (name: string) => getPartnerText(texts[name], i18n.acceptLanguage());
    // An empty firstName would leave a blank at the end of the title, which trim removes.
    navigateFrom(navigation, ROUTES.infoModal(), {
      iconName: 'user',
      title: `${textOf('welcome_string')} ${firstName}`.trim(),
      text: textOf('fist_string'),
      textSecondLine: textOf('second_string'),
      isButtonVisible: false,
      buttons: [{ text: i18n.t('got_it') }],
    });
  });
  // The void keeps the timer's result from being returned, as React takes what an effect returns
  // for its cleanup.
  useEffect(() => void setTimeout(() => welcome(), WELCOME_DELAY), [setTimeout]);
}
