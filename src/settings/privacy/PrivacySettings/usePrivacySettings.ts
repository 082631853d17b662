/*
 * Loads the member's privacy settings when the page opens and hands the grouped list from the
 * store to the view. The list is read by selector, so it updates itself when the answer arrives.
 */
import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCurrentUserId } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getCurrentUserPrivacySettings } from '../../actions';
import { getCurrentUserPrivacySettingsOptionsList } from '../../selectors';

export const WithPrivacySettingsBase = withLogic(function usePrivacySettings({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  const sections = useAppSelector(getCurrentUserPrivacySettingsOptionsList);

  // `void` keeps the dispatch's result from being returned, since React would take it for a
  // cleanup function.
  useEffect(() => void dispatch(getCurrentUserPrivacySettings(userId)), [dispatch, userId]);

  return {
    sections,
    title: i18n.t('privacySettingsTitle'),
    description: i18n.t('privacySettingsDescription'),
    // The title comes first and the slug second; the item's page reads `slug` from these route
    // parameters.
    open: (translationTitle?: string, slug?: string) =>
      navigateFrom(navigation, ROUTES.privacySettingsItem(), { slug, translationTitle }),
  };
});
