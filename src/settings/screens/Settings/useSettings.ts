/*
 * Supplies the settings page with its title, its loading state and the way to sign out. Signing
 * out first marks the page as left, then stores what should outlast the session, and last
 * dispatches the logout.
 */
import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { Storage } from '@/core/storage';
import { tracker } from '@/core/tracker';
import { actions, constants, selectors } from '@/session';

import { getFeedbackMetadata, isLoadingFeedbackMetadata } from '../../selectors';

/**
 * A failed write is swallowed, so it neither stops the logout nor ends as an unhandled rejection.
 */
const keep = (key: string, value: unknown) => void Storage.setItem(key, value).catch(() => {});

export const WithSettingsBase = withLogic(function useSettings(_: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const programName = useAppSelector(selectors.getProgramName);
  const isSso = useAppSelector(selectors.isSso);
  const isSigningOut = useAppSelector(selectors.isSigningOut);
  const isLoadingOptions = useAppSelector(isLoadingFeedbackMetadata);
  const hasOptions = useAppSelector(getFeedbackMetadata).length > 0;
  // The session ends by itself from here on, whatever the platform says.
  const [hasLeft, setLeft] = useState(false);
  // The indicator shows only during a load with no options held yet, so a reload doesn't disturb
  // the menu.
  return {
    title: i18n.t('settings'),
    isSigningOut: isSigningOut || hasLeft,
    isShowingProgressIndicator: isLoadingOptions && !hasOptions,
    // The mark is set first, so the button shows progress from the next render on, and it isn't
    // taken back here. The writes are started before the logout but not awaited. The single
    // sign-on flag is only ever set to true here; for other members it is left as it is.
    logout() {
      setLeft(true);
      tracker.logEvent('logout', { event: 'settings' });
      keep(constants.USER_PROGRAM_NAME, programName ?? '');
      if (isSso) keep(constants.HAS_SSO_URL, true);
      void dispatch(actions.logout());
    },
  };
});
