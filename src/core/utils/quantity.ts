import { i18n } from '@/i18n';

import { formatNumber } from './localeNumber';

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)$/;

/** A quantity with the point that the platform reads; French and German keypads offer a comma. */
export const withPoint = (text: string): string => text.trim().replace(',', '.');

/** What a member has typed, as a number: nothing is 0, and what is no number is NaN. */
export function readQuantity(text: string): number {
  const digits = withPoint(text);
  if (!digits) return 0;
  return DECIMAL.test(digits) ? Number(digits) : NaN;
}

const toLocal = (quantity: number): string => formatNumber(quantity, i18n.currentLocale());

/** A quantity as the member's language writes it. What is sent keeps its point. */
export const formatQuantity = (quantity: number | string): string =>
  toLocal(readQuantity(String(quantity)));

/** A quantity to go on typing, with the mark that the language's keypad offers. */
export const toTyped = (quantity: number | string): string =>
  String(quantity).replace('.', toLocal(1.5).charAt(1));

/** The smallest quantity that can be tracked. */
export const MINIMUM_QUANTITY_VALUE = 1;
/** The characters that a quantity field takes. */
export const UNIT_FIELD_LENGTH = 5;
