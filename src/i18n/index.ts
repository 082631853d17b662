export { formatDays, setDateLocale } from './dateLocales';
export { inPeriod, inSentence } from './inSentence';
export { loadTexts } from './tables';
export { i18n, t, type Translator } from './translator';
