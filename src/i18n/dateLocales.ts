import dayjs, { type ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

// Days with their ordinal: "December, 23rd, 2026".
dayjs.extend(advancedFormat);

/** A day of a month, and the same with its year, as a language writes them; MMM is the month, short or long. */
const ORDERS: Record<string, [day: string, date: string] | undefined> = {
  da: ['D. MMM', 'D. MMM YYYY'],
  de: ['D. MMM', 'D. MMM YYYY'],
  es: ['D [de] MMM', 'D [de] MMM [de] YYYY'],
  pt: ['D [de] MMM', 'D [de] MMM [de] YYYY'],
  vi: ['D MMM', 'D MMM [năm] YYYY'],
  zh: ['M[月]D[日]', 'YYYY[年]M[月]D[日]'],
};
const ORDER = ['D MMM', 'D MMM YYYY'] as const;
const languageOf = (locale: string) => locale.slice(0, 2);

/** The app's formats are English ones: "December 23, 2026", "December 23 @ 3pm". */
function putInOrder(template: string, language: string): string {
  if (language === 'en') return template;
  if (language === 'zh' && template === 'MMM YYYY') return 'YYYY[年]M[月]';
  const [day, date] = ORDERS[language] ?? ORDER;
  return template
    .replace(/(MMMM?)[.,]? (?:Do|DD?)(, YYYY)?/g, (_all, month: string, year?: string) =>
      (year ? date : day).replace('MMM', month),
    )
    .replace('DD MMMM, YYYY', date.replace('MMM', 'MMMM'))
    .replace(/ @ h(:mm)?a/, ', H:mm')
    .replace('h:mm A', 'H:mm');
}

dayjs.extend((_options, { prototype }) => {
  const { format } = prototype;
  prototype.format = function formatInOrder(template) {
    return format.call(this, template && putInOrder(template, languageOf(this.locale())));
  };
});

/**
 * From a day to another one of its month, which is given as its number: "Dec 3-9", "3.-9. Dez.". English
 * keeps the number as it is given ("December 3 - 09").
 */
export function formatDays(first: ConfigType, last: string, month = 'MMM', dash = '-'): string {
  const language = languageOf(dayjs.locale());
  const isEnglish = language === 'en';
  const [order] = isEnglish ? ['MMM D'] : (ORDERS[language] ?? ORDER);
  const end = isEnglish ? last : Number(last);
  const days = order.replace(/D\.?/, (day) => `${day}[${dash}${end}${day.slice(1)}]`);
  return dayjs(first).format(days.replace('MMM', month));
}

/** Canada's table lacks the ordinals of plain English. */
const getCanadian = () =>
  Object.assign(require('dayjs/locale/en-ca') as object, { ordinal: dayjs.Ls.en!.ordinal });

// Each one is evaluated when a member first needs it.
const LOCALES = new Map<string, () => unknown>([
  ['en', () => 'en'],
  ['en-ca', getCanadian],
  ['en-au', () => require('dayjs/locale/en-au')],
  ['fr', () => require('dayjs/locale/fr')],
  ['fr-ca', () => require('dayjs/locale/fr-ca')],
  ['es', () => require('dayjs/locale/es')],
  ['es-mx', () => require('dayjs/locale/es-mx')],
  ['de', () => require('dayjs/locale/de')],
  ['pt', () => require('dayjs/locale/pt')],
  ['pt-br', () => require('dayjs/locale/pt-br')],
  ['vi', () => require('dayjs/locale/vi')],
  ['th', () => require('dayjs/locale/th')],
  ['zh-cn', () => require('dayjs/locale/zh-cn')],
  ['zh', () => require('dayjs/locale/zh')],
  ['da', () => require('dayjs/locale/da')],
  ['sv', () => require('dayjs/locale/sv')],
]);

/** The language of dates for a locale tag: the whole tag, else its first two letters, else English. */
export function setDateLocale(tag: string): void {
  const full = tag.toLowerCase();
  const name = [full, full.slice(0, 2)].find((candidate) => LOCALES.has(candidate)) ?? 'en';
  if (dayjs.locale() === name) return;
  LOCALES.get(name)!();
  dayjs.locale(name);
}
