/** The language tags that the member prefers, best first ("fr-CA"). */
export const getLocaleTags = (): readonly string[] => navigator.languages;

/** The phone's region, as an ISO country code. */
export const getCountry = (): string => new Intl.Locale(navigator.language).region ?? '';

/** The phone's time zone by name ("America/Toronto"). */
export const getTimezone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
