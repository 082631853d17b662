export { setDateLocale } from './dateLocales';
export { inSentence } from './inSentence';
export { loadTexts } from './tables';
export { i18n, t, type Translator } from './translator';
