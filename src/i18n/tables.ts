type Texts = Readonly<Record<string, string>>;

const once = (build: () => Texts): (() => Texts) => {
  let texts: Texts | undefined;
  return () => (texts ??= build());
};

const canadian = once(() => require('./texts/en_CA').default);

/**
 * Every language's texts by dotted key, and the locale tags that they serve; tags match exactly. A
 * table is evaluated when it is first read, so that a member's phone holds two at most.
 */
const TABLES: [build: () => Texts, tags: string[]][] = [
  [canadian, ['en-CA']],
  [() => ({ ...canadian(), ...require('./texts/en_AU.json') }), ['en-AU']],
  [() => require('./texts/fr_CA').default, ['fr-CA', 'fr', 'fr-US', 'fr-FR']],
  [
    () => require('./texts/es_419').default,
    [
      ...['es-419', 'es-CL', 'es-CO', 'es-CR', 'es-HN', 'es-MX', 'es-PE', 'es-US'],
      ...['es-UY', 'es-VE', 'es', 'es-CA'],
    ],
  ],
  [() => require('./texts/vi_VI').default, ['vi', 'vi-VI', 'vi-US', 'vi-CA', 'vi-VN']],
  [() => require('./texts/pt_BR').default, ['pt-BR', 'pt-CA', 'pt-US']],
  [
    () => require('./texts/de_DE').default,
    ['de-AT', 'de-LI', 'de-LU', 'de', 'de-CH', 'de-DE', 'de-CA', 'de-US'],
  ],
  [() => require('./texts/th_TH').default, ['th', 'th-TH', 'th-CA', 'th-US']],
  [
    () => require('./texts/zh_CN').default,
    [
      ...['zh-HK', 'zh-CN', 'zh-SQ', 'zh-TW', 'zh-Hans-US', 'zh-Hans-CN', 'zh-Hans-CA'],
      ...['zh-CA', 'zh-US'],
    ],
  ],
  [() => require('./texts/da_DK').default, ['da', 'da-DK', 'da-CA', 'da-US']],
  [() => require('./texts/sv_SE').default, ['sv', 'sv-SE', 'sv-CA', 'sv-US']],
];

const tableByTag = new Map(
  TABLES.flatMap(([build, tags]) => {
    const table = once(build);
    return tags.map((tag) => [tag, table] as const);
  }),
);

/** The table that serves a locale tag, if there is one. */
export const tableOf = (tag: string): Texts | undefined => tableByTag.get(tag)?.();
