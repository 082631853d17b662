import { i18n, type Translator } from '@/i18n';

const speaks = (languages: string[], translator: Pick<Translator, 'currentLocale'> = i18n) =>
  languages.includes(translator.currentLocale().split('-')[0]!);

export const isFrenchLanguage = (translator?: Translator): boolean => speaks(['fr'], translator);
export const isEnglishLanguage = (translator?: Translator): boolean => speaks(['en'], translator);
export const isGerman = (): boolean => speaks(['de']);

/** Texts of these languages run longer than the English ones, so some screens draw them smaller. */
export const isLongLanguage = (): boolean => speaks(['de', 'es', 'fr', 'pt']);
