import { DATE_FORMATS, MULTIPLE_INPUT_ROWS } from '@/core/constants';
import { getNumberOfLastDays } from '@/core/utils/days';
import { services, type DateText } from '@/challenges/model';
import type { Translator } from '@/i18n';

import { capitalized } from '@/core/utils/capitalized';

const { addDays, formatDay, today } = services.helper;

/** One day of the form and what the member has entered for it. */
export interface DayEntry {
  date: DateText;
  /** The quantity as typed. */
  value: string;
  checked: boolean;
}

/** A day as its row shows it. */
export interface CheckboxInfo extends DayEntry {
  /** "Today", "Yesterday" or the weekday. */
  label: string;
  dateString: string;
  /** Today and yesterday say it all. */
  dateStringHidden: boolean;
}

export const getLastDays = (): DayEntry[] =>
  getNumberOfLastDays(MULTIPLE_INPUT_ROWS).map((day) => ({
    date: day.format(DATE_FORMATS.full),
    value: '',
    checked: false,
  }));

export const getCheckboxesInfo = (
  entries: DayEntry[],
  i18n: Pick<Translator, 't'>,
): CheckboxInfo[] =>
  entries.map((entry) => ({
    ...entry,
    label: capitalized(services.activitiesHelper.getDateName(entry.date, i18n)),
    dateString: formatDay(entry.date, DATE_FORMATS.monthDayYearFull),
    dateStringHidden: entry.date >= addDays(today(), -1),
  }));

/** The picked days, newest first, ticked; those that the form holds already keep their quantities. */
export const pickDays = (entries: DayEntry[], dates: DateText[]): DayEntry[] =>
  [...new Set(dates)]
    .sort()
    .reverse()
    .map((date) => {
      const known = entries.find((entry) => entry.date === date);
      return { date, value: known?.value ?? '', checked: true };
    });
