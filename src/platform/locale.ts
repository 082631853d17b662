import { getCalendars, getLocales } from 'expo-localization';

/** What phones add to a language's tag: its script, the unit of temperatures, the first weekday and the like. */
const ADDITIONS = /-u-.*|-[A-Z][a-z]{3}\b/g;

/** The language tags that the member prefers, best first ("fr-CA"). */
export const getLocaleTags = (): string[] =>
  getLocales().map(({ languageTag }) => languageTag.replace(ADDITIONS, ''));

/** The phone's region, as an ISO country code. */
export const getCountry = (): string => getLocales()[0]?.regionCode ?? '';

/** The phone's time zone by name ("America/Toronto"). */
export const getTimezone = (): string => getCalendars()[0]?.timeZone ?? 'UTC';
