/*
 * Builds the texts for an event's times, checks the event form and loads the lists. The time texts
 * branch on the current language, as French orders and joins its parts differently. onRefresh
 * picks the request for a list and leaves storing the answer to the actions it dispatches.
 */
import dayjs, { type ConfigType } from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import type { AppThunk } from '@/core/state';
import { isFrenchLanguage } from '@/core/utils/languageHelper';
import { t } from '@/i18n';

import * as actions from './actions';
import { EVENT_ENTITY_TYPES, MAX_COUNT } from './constants';
import type { Event, EventList, Id, ListQuery } from './types';

/**
 * Square brackets keep "le" as plain text in a dayjs format.
 */
const FRENCH_DAY = 'ddd [le] D MMM';
/**
 * The highest amount that still passes: 99999 is fine, 100000 is not.
 */
const MAX_VALUE = 99999;

/** "17h05", "9h" */
export const frenchTimeStringBuilder = (time: ConfigType): string =>
  dayjs(time).format('H[h]mm').replace(/h00$/, 'h');

/**
 * Drops the minutes of a whole hour: "9:00 AM" becomes "9 AM", while "5:30 PM" stays.
 */
const timeText = (time: ConfigType) =>
  dayjs(time).format(DATE_FORMATS.twelveHoursTime).replace(':00 ', ' ');

/** "Tue, Mar 5 at 6:30 PM" */
export const dayAndTime = (time: ConfigType): string =>
  `${dayjs(time).format(DATE_FORMATS.dayFullMonthDay)} ${t('at')} ${timeText(time)}`;

/**
 * Gives "lun. le 5 mars de 9h", which the one-day text continues with "à 17h05".
 */
const frenchDayAndTime = (time: ConfigType) =>
  `${dayjs(time).format(FRENCH_DAY)} de ${frenchTimeStringBuilder(time)}`;

/** When an event starts, as its card tells. */
export const startText = (time: ConfigType): string =>
  isFrenchLanguage() ? frenchDayAndTime(time) : dayAndTime(time);

/** When an event starts and ends. */
export function eventStartEndString(event?: Event): string | undefined {
  if (!event?.eventDateTime) return undefined;
  const { eventDateTime: start, eventEndDateTime: end } = event;
  // Without an end only the start is told, as on the card.
  if (!end) return startText(start);
  const isOneDay = dayjs(start).isSame(end, 'day');
  if (isFrenchLanguage()) {
    const endTime = frenchTimeStringBuilder(end);
    if (isOneDay) return `${frenchDayAndTime(start)} à ${endTime}`;
    // The last day goes without "le", because "jusqu’au" already contains the article.
    const [firstDay, lastDay] = [dayjs(start).format(FRENCH_DAY), dayjs(end).format('ddd D MMM')];
    return `${firstDay} à ${frenchTimeStringBuilder(start)} jusqu’au ${lastDay} à ${endTime}`;
  }
  // On one day only the closing time follows; otherwise the end takes a line of its own with its
  // day.
  return `${dayAndTime(start)} ${t('to')} ${isOneDay ? timeText(end) : `\n${dayAndTime(end)}`}`;
}

interface CheckedFields {
  isUserRole: boolean;
  name: string;
  startDate?: ConfigType;
  startTime?: ConfigType;
  endTime?: ConfigType;
  maxParticipants?: string | number;
  points?: string | number;
  cost?: string | number;
  isSelectedLocations?: boolean;
  locations?: readonly unknown[];
}

/** What is wrong with an amount, if anything. */
function checkAmount(value: string | number = ''): string {
  // Text without a number gives NaN, which fails both comparisons and so counts as no error. An
  // empty field may therefore be sent.
  const amount = parseInt(String(value), 10);
  if (amount < 0) return t('createEvent.errorMessage.negative');
  return amount > MAX_VALUE ? t('createEvent.errorMessage.limit', { maxValue: MAX_VALUE }) : '';
}

/** What is wrong with a form, by the names of its errors; nothing when it can be sent. */
export function checkForErrors(fields: CheckedFields): Record<string, string> {
  const { maxParticipants, isSelectedLocations, locations } = fields;
  // Each check leaves either a message or an empty text. A plain user's form skips the amounts and
  // locations altogether.
  const found: Record<string, string> = {
    errorName: fields.name ? '' : t('errorEventNameMessage'),
    errorStartDate: fields.startDate ? '' : t('errorEventStartDateMessage'),
    errorStartTime: fields.startTime ? '' : t('errorEventStartTimeMessage'),
    errorEndTime: fields.endTime ? '' : t('errorEventEndTimeMessage'),
    ...(!fields.isUserRole && {
      // A number is what the platform has sent.
      errorMaxParticipants: typeof maxParticipants === 'string' ? checkAmount(maxParticipants) : '',
      errorPoints: checkAmount(fields.points),
      errorCost: checkAmount(fields.cost),
      errorLocations:
        isSelectedLocations && !locations?.length
          ? t('createEvent.errorMessage.selectedLocations')
          : '',
    }),
  };
  // Drops the empty texts, so the form can be sent exactly when no key is left.
  return Object.fromEntries(Object.entries(found).filter(([, message]) => message));
}

const { ALL_ITEMS, RECOMMENDED, INVITED, MY_ITEMS, PAST, USER } = EVENT_ENTITY_TYPES;
/**
 * The member's own list and a profile's list have no filter, because they are read from a user's
 * record. The full list has an empty one, which still counts as present.
 */
const FILTERS: Partial<Record<EventList, ListQuery>> = {
  [ALL_ITEMS]: {},
  [PAST]: { pastAttended: 1 },
  [INVITED]: { invited: 1 },
  [RECOMMENDED]: { recommended: 1 },
};

/**
 * Loads a list's first page, or a further one behind the events that it holds. Answers the events that came;
 * nothing after a failure.
 */
export const onRefresh =
  (
    type: EventList,
    userId: Id | null,
    offset = 0,
    isReplace = true,
  ): AppThunk<Promise<Event[] | undefined>> =>
  async (dispatch) => {
    // These lists come whole, so offset and isReplace play no part.
    if (type === MY_ITEMS || type === USER) {
      if (userId === null) return [];
      const answer = await dispatch(actions.getUpcomingEvents(userId, type));
      // A failed request stays undefined, while an answer without the field becomes an empty list,
      // so callers can tell the two apart.
      return answer && (answer.upcomingEvents ?? []);
    }
    const filter = FILTERS[type];
    const query = { maxCount: MAX_COUNT, offset, ...filter };
    // An empty object is truthy, so the full list is requested too; only a type without an entry
    // gives [] and sends nothing.
    return filter ? dispatch(actions.getAllEvents(query, type, isReplace)) : [];
  };
