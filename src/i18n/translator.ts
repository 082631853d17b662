import { getLocaleTags } from '@/platform/locale';
import { settings } from '@/platform/settings';

import { setDateLocale } from './dateLocales';
import { hasTable, tableOf } from './tables';

type Group = Record<string, string>;
type Values = Record<string, unknown>;

/** Values that every text may name without its caller's help. */
const SHARED: Values = { supportEmail: settings.supportEmail };

/** Looks in the current locale's table, then in the default one's. */
function find<T>(look: (texts: Group) => T | undefined): T | undefined {
  for (const tag of [i18n.locale, i18n.defaultLocale]) {
    const texts = tableOf(tag);
    const found = texts && look(texts);
    if (found !== undefined) return found;
  }
  return undefined;
}

const textOf = (key: string) => (texts: Group) =>
  Object.hasOwn(texts, key) ? texts[key] : undefined;

const groupOf = (key: string) => (texts: Group) => {
  const prefix = `${key}.`;
  const names = Object.keys(texts).filter((name) => name.startsWith(prefix));
  if (!names.length) return undefined;
  return Object.fromEntries(names.map((name) => [name.slice(prefix.length), texts[name]!]));
};

/** The one translator of the process: texts by dotted key in the member's language. */
export const i18n = {
  /** The current locale's tag, written with "-". Only `changeLanguage` sets it. */
  locale: getLocaleTags()[0] ?? 'en-CA',
  defaultLocale: 'en-CA',

  /** The text of a key with its "%{name}" filled in; a value that is missing leaves no trace. */
  t(key: string, values: Values = {}): string {
    const text = find(textOf(key)) ?? key;
    return text.replace(/%\{(\w+)\}/g, (_, name: string) =>
      String(values[name] ?? SHARED[name] ?? ''),
    );
  },

  /** The texts below a key by their own names, or nothing when the key names no group. */
  group: (key: string): Group | undefined => find(groupOf(key)),

  currentLocale: (): string => i18n.locale,

  /** The language value of a request ("fr_CA"); it also sets the language of dates. */
  acceptLanguage(): string {
    const tag = hasTable(i18n.locale) ? i18n.locale : i18n.defaultLocale;
    setDateLocale(tag);
    return tag.replace('-', '_');
  },

  /** Switches at once, so `loadTexts` comes first where the language may be a new one. */
  changeLanguage(tag: string, onDone?: () => void): void {
    i18n.locale = tag;
    onDone?.();
  },
};

export const t = i18n.t;

export type Translator = typeof i18n;
