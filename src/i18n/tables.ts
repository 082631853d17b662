type Texts = Readonly<Record<string, string>>;

const once = (build: () => Texts): (() => Texts) => {
  let texts: Texts | undefined;
  return () => (texts ??= build());
};

const files = require.context('./texts', true, /\.json$/);

/** A language's table: its folder holds a file for each area of the app. */
const read = (language: string): Texts =>
  Object.assign(
    {},
    ...files
      .keys()
      .filter((name) => name.includes(language))
      .map((name) => files<Texts>(name)),
  ) as Texts;

const canadian = once(() => read('en_CA'));

/**
 * Every language's texts by dotted key, and the locale tags that they serve; tags match exactly. A
 * table is evaluated when it is first read, so that a member's phone holds two at most.
 */
const TABLES: [build: () => Texts, tags: string[]][] = [
  [canadian, ['en-CA']],
  [() => ({ ...canadian(), ...read('en_AU') }), ['en-AU']],
  [() => read('fr_CA'), ['fr-CA', 'fr', 'fr-US', 'fr-FR']],
  [
    () => read('es_419'),
    [
      ...['es-419', 'es-CL', 'es-CO', 'es-CR', 'es-HN', 'es-MX', 'es-PE', 'es-US'],
      ...['es-UY', 'es-VE', 'es', 'es-CA'],
    ],
  ],
  [() => read('vi_VI'), ['vi', 'vi-VI', 'vi-US', 'vi-CA', 'vi-VN']],
  [() => read('pt_BR'), ['pt-BR', 'pt-CA', 'pt-US']],
  [() => read('de_DE'), ['de-AT', 'de-LI', 'de-LU', 'de', 'de-CH', 'de-DE', 'de-CA', 'de-US']],
  [() => read('th_TH'), ['th', 'th-TH', 'th-CA', 'th-US']],
  [
    () => read('zh_CN'),
    [
      ...['zh-HK', 'zh-CN', 'zh-SQ', 'zh-TW', 'zh-Hans-US', 'zh-Hans-CN', 'zh-Hans-CA'],
      ...['zh-CA', 'zh-US'],
    ],
  ],
  [() => read('da_DK'), ['da', 'da-DK', 'da-CA', 'da-US']],
  [() => read('sv_SE'), ['sv', 'sv-SE', 'sv-CA', 'sv-US']],
];

const tableByTag = new Map(
  TABLES.flatMap(([build, tags]) => {
    const table = once(build);
    return tags.map((tag) => [tag, table] as const);
  }),
);

/** The table that serves a locale tag, if there is one. */
export const tableOf = (tag: string): Texts | undefined => tableByTag.get(tag)?.();
