import { fetchTexts, textsOf } from './languages';
import type { Texts } from './merge';

/** The locale tags that each language serves; tags match exactly. */
const TAGS: Record<string, string[]> = {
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

const languageByTag = new Map(
  Object.entries(TAGS).flatMap(([language, tags]) => tags.map((tag) => [tag, language] as const)),
);

let australian: Texts | undefined;

/** The table that serves a locale tag, if there is one and its texts are at hand. */
export function tableOf(tag: string): Texts | undefined {
  const language = languageByTag.get(tag);
  if (!language) return undefined;
  if (language !== 'en_AU') return textsOf(language);
  return (australian ??= { ...textsOf('en_CA'), ...(require('./texts/en_AU.json') as Texts) });
}

export const hasTable = (tag: string): boolean => languageByTag.has(tag);

/**
 * Brings a language's texts ("fr-CA" or "fr_CA") before the app turns to it; nothing to wait for when they
 * are at hand, as they always are on a phone.
 */
export function loadTexts(language: string): Promise<void> | undefined {
  const tag = language.replace('_', '-');
  return hasTable(tag) && !tableOf(tag) ? fetchTexts(languageByTag.get(tag)!) : undefined;
}
