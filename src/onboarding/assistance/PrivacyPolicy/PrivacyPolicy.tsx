import { useLayoutEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { AppNavigation } from '@/core/navigationRef';
import { isLongLanguage } from '@/core/utils/languageHelper';
import { WebView } from '@/platform/WebView';
import { appFonts } from '@/theme';
import { renderBackModalButton } from '@/ui';

import type { EAPTask } from '../../types';

interface Props {
  navigation: AppNavigation;
  task?: EAPTask;
}

/** What the provider does with what they are told. */
export function PrivacyPolicy({ navigation, task }: Props) {
  const i18n = useTranslator();
  const title = i18n.t('EAP.privacyPolicy', { provider: task?.name ?? '' });
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      ...(isLongLanguage() && { headerTitleStyle: appFonts.smBold }),
    });
    renderBackModalButton(navigation, true, () => navigation.goBack());
  }, [navigation, title]);
  return task?.privacyUrl ? <WebView url={task.privacyUrl} androidLayerType="software" /> : null;
}
