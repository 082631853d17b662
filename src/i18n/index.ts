export { setDateLocale } from './dateLocales';
export { i18n, t, type Translator } from './translator';
