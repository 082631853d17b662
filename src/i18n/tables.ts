export type Texts = Readonly<Record<string, string>>;

const once = (build: () => Texts): (() => Texts) => {
  let texts: Texts | undefined;
  return () => (texts ??= build());
};

/** Texts by dotted key, one table a language; a table is evaluated when it is first read. */
export const TABLES = {
  en_CA: once(() => require('./texts/en_CA').default as Texts),
  fr_CA: once(() => require('./texts/fr_CA').default as Texts),
};

export type TableName = keyof typeof TABLES;

/** Locale tags, matched exactly, and the table that serves each. */
export const TAGS: Record<string, TableName> = {
  'en-CA': 'en_CA',
  'fr-CA': 'fr_CA',
  fr: 'fr_CA',
  'fr-US': 'fr_CA',
  'fr-FR': 'fr_CA',
};
