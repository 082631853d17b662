/** A partner's own words in the member's language, else in the first one that the partner has them in. */
export const getPartnerText = (texts: Record<string, string> = {}, language: string): string =>
  texts[language] || Object.values(texts)[0] || '';
