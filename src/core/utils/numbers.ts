import { i18n } from '@/i18n';

import { formatNumber } from './localeNumber';

const toLocal = (value: number): string => formatNumber(value, i18n.currentLocale());

/** More digits than a number can hold, or a zero before them: part of a telephone number or a code. */
const isCode = (digits: string) => digits.startsWith('0') || digits.length > 15;

/** A number as the member's language writes it, in English with commas; of a text its long numbers. */
export const numberWithCommas = (value: number | string): string =>
  typeof value === 'number'
    ? toLocal(value)
    : value.replace(/\d{4,}/g, (digits) => (isCode(digits) ? digits : toLocal(Number(digits))));

/** What the platform has written with English commas ("1,234 pts"), as the member's language writes it. */
export const withLocalNumbers = (text: string): string =>
  text.replace(/[1-9]\d{0,2}(,\d{3})+/g, (number) => toLocal(Number(number.replaceAll(',', ''))));

/** The integer at the start of a value's text; 0 for no value. */
export const intOrZero = (value: unknown): number => (value ? parseInt(String(value)) : 0);

/** Joins words, and parts the thousands of those that begin with a number. */
export const numberWithCommasInText = (words: string[]): string =>
  words.map((word) => (Number.isNaN(parseInt(word)) ? word : numberWithCommas(word))).join(' ');

const MOST_SHOWN = 9;

/** What the badge of the notifications shows. */
export const getBadgeNumber = (count: number): number | string =>
  count > MOST_SHOWN ? `${MOST_SHOWN}+` : count;

export const getBadgeWidth = (count: number): number => (count > MOST_SHOWN ? 26 : 18);
