export { setDateLocale } from './dateLocales';
export { inSentence } from './inSentence';
export { i18n, t, type Translator } from './translator';
