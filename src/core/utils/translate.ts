import type { ComponentType } from 'react';

import type { Translator } from '@/i18n';

import { withLogic } from '../logic';
import { useTranslator } from '../hooks/useTranslator';

/** Gives a view the translator as the property `i18n`. */
export const withI18n =
  () =>
  <P extends object>(View: ComponentType<P & { i18n: Translator }>) =>
    withLogic((_properties: P) => ({ i18n: useTranslator() }))(View);

export const translate = withI18n;
