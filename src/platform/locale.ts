import { getCalendars, getLocales } from 'expo-localization';

/** The language tags that the member prefers, best first ("fr-CA"). */
export const getLocaleTags = (): string[] => getLocales().map((locale) => locale.languageTag);

/** The phone's region, as an ISO country code. */
export const getCountry = (): string => getLocales()[0]?.regionCode ?? '';

/** The phone's time zone by name ("America/Toronto"). */
export const getTimezone = (): string => getCalendars()[0]?.timeZone ?? 'UTC';
