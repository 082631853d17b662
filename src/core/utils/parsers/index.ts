import { formatNumber } from '../localeNumber';

import { removeAllHtmlTags } from './html';
import { htmlDecode } from './htmlDecode';

export * from './expression';
export * from './html';
export * from './htmlDecode';
export * from './templates';
export { roundedPoints } from '../pointsHelper';

const LINE_BREAK = /<br\s*\/?>/gi;

/** What somebody has written, out of the platform's HTML. */
export const prepareHtmlText = (text?: string | null): string =>
  htmlDecode(removeAllHtmlTags((text ?? '').replace(LINE_BREAK, '\n')));

/** The digits of a text. */
export const toNumbers = (text: string): string => text.replace(/[^0-9]/g, '');

/** Turns "fr_CA" into "fr-CA". */
export const convertLangString = (tag: string): string => tag.replace('_', '-');

/** A score in the number format of a language; no score, or 0, stays as it is. */
export const convertToLocal = <N extends number | null | undefined>(value: N, tag: string) =>
  value ? formatNumber(value, convertLangString(tag)) : value;

/** Records as the options of a choice field. */
export const getItemsForSelect = <T extends object, L extends keyof T, I extends keyof T>(
  records: readonly T[] | Record<string, T>,
  labelField: L,
  idField: I,
) =>
  Object.values(records).map((record: T) => ({
    ...record,
    label: record[labelField],
    id: record[idField],
  }));
