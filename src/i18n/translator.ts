import { getLocaleTags } from '@/platform/locale';

import { setDateLocale } from './dateLocales';
import { TABLES, TAGS, type Texts } from './tables';

type Group = Record<string, string>;
type Values = Record<string, unknown>;

const has = (texts: Texts, key: string) => Object.prototype.hasOwnProperty.call(texts, key);

const tableOf = (tag: string): Texts | undefined => {
  const name = Object.prototype.hasOwnProperty.call(TAGS, tag) ? TAGS[tag] : undefined;
  return name && TABLES[name]();
};

function findGroup(texts: Texts, key: string): Group | undefined {
  const prefix = `${key}.`;
  const entries = Object.keys(texts).filter((name) => name.startsWith(prefix));
  if (!entries.length) return undefined;
  return Object.fromEntries(entries.map((name) => [name.slice(prefix.length), texts[name]!]));
}

const fill = (text: string, values: Values) =>
  text.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    values[name] === undefined ? placeholder : String(values[name]),
  );

/** The one translator of the process: texts by dotted key in the member's language. */
export const i18n = {
  /** The current locale's tag, written with "-". Only `changeLanguage` sets it. */
  locale: getLocaleTags()[0] ?? 'en-CA',
  defaultLocale: 'en-CA',

  t(key: string, values: Values = {}): string {
    for (const tag of [i18n.locale, i18n.defaultLocale]) {
      const texts = tableOf(tag);
      if (texts && has(texts, key)) return fill(texts[key]!, values);
    }
    return key;
  },

  /** The texts below a key by their own names, or nothing when the key names no group. */
  group(key: string): Group | undefined {
    for (const tag of [i18n.locale, i18n.defaultLocale]) {
      const texts = tableOf(tag);
      const found = texts && findGroup(texts, key);
      if (found) return found;
    }
    return undefined;
  },

  currentLocale: (): string => i18n.locale,

  /** The language value of a request ("fr_CA"); it also sets the language of dates. */
  acceptLanguage(): string {
    const tag = tableOf(i18n.locale) ? i18n.locale : i18n.defaultLocale;
    setDateLocale(tag);
    return tag.replace('-', '_');
  },

  changeLanguage(tag: string, onDone?: () => void): void {
    i18n.locale = tag;
    onDone?.();
  },
};

export const t = i18n.t;

export type Translator = typeof i18n;
