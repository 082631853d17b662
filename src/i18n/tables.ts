export type Texts = Readonly<Record<string, string>>;

/** Every language of the app, and the locale tags that its table serves. Tags match exactly. */
const TAGS = {
  en_CA: ['en-CA'],
  en_AU: ['en-AU'],
  fr_CA: ['fr-CA', 'fr', 'fr-US', 'fr-FR'],
  es_419: [
    ...['es-419', 'es-CL', 'es-CO', 'es-CR', 'es-HN', 'es-MX', 'es-PE', 'es-US'],
    ...['es-UY', 'es-VE', 'es', 'es-CA'],
  ],
  vi_VI: ['vi', 'vi-VI', 'vi-US', 'vi-CA', 'vi-VN'],
  pt_BR: ['pt-BR', 'pt-CA', 'pt-US'],
  de_DE: ['de-AT', 'de-LI', 'de-LU', 'de', 'de-CH', 'de-DE', 'de-CA', 'de-US'],
  th_TH: ['th', 'th-TH', 'th-CA', 'th-US'],
  zh_CN: [
    ...['zh-HK', 'zh-CN', 'zh-SQ', 'zh-TW', 'zh-Hans-US', 'zh-Hans-CN', 'zh-Hans-CA'],
    ...['zh-CA', 'zh-US'],
  ],
  da_DK: ['da', 'da-DK', 'da-CA', 'da-US'],
  sv_SE: ['sv', 'sv-SE', 'sv-CA', 'sv-US'],
};

type Language = keyof typeof TAGS;

const once = (build: () => Texts): (() => Texts) => {
  let texts: Texts | undefined;
  return () => (texts ??= build());
};

const canadian = once(() => require('./texts/en_CA').default);

/**
 * Texts by dotted key. A table is evaluated when it is first read, so that a member's phone holds two
 * at most. The tags of a language that has no table here get the default locale's texts.
 */
const TABLES: Partial<Record<Language, () => Texts>> = {
  en_CA: canadian,
  en_AU: once(() => ({ ...canadian(), ...require('./texts/en_AU.json') })),
  fr_CA: once(() => require('./texts/fr_CA').default),
  es_419: once(() => require('./texts/es_419').default),
  pt_BR: once(() => require('./texts/pt_BR').default),
  vi_VI: once(() => require('./texts/vi_VI').default),
  th_TH: once(() => require('./texts/th_TH').default),
  zh_CN: once(() => require('./texts/zh_CN').default),
  de_DE: once(() => require('./texts/de_DE').default),
  da_DK: once(() => require('./texts/da_DK').default),
  sv_SE: once(() => require('./texts/sv_SE').default),
};

const languageOf = new Map(
  Object.entries(TAGS).flatMap(([language, tags]) =>
    tags.map((tag) => [tag, language as Language]),
  ),
);

/** The table that serves a locale tag, if there is one. */
export function tableOf(tag: string): Texts | undefined {
  const language = languageOf.get(tag);
  return language && TABLES[language]?.();
}
