import { useMemo } from 'react';

import { i18n, type Translator } from '@/i18n';

import { getCurrentUserLanguage } from '../selectors';
import { useAppSelector } from '../state';

/**
 * The translator for a screen. Its identity changes with the language, so that whatever draws with it,
 * memoised or not, draws again.
 */
export function useTranslator(): Translator {
  const language = useAppSelector(getCurrentUserLanguage);
  return useMemo(() => ({ ...i18n, language }) as Translator, [language]);
}
