import { findUnit } from '../../data/activities';
import { readDay, weekdayOf, type Day } from '../../days';
import type { Route } from '../../caller';
import { knownOnly, notFound, Refusal, requireFields } from '../../http';
import { pageOf } from '../../shared/paging';

import { tellAwards } from '../rewards/awards';

import { HISTORY } from './habits';
import { presentLog } from './presentProgress';
import type { Log } from './records';
import type { Viewer } from './viewer';

/** An entry is a copy of a catalogue unit, or of the log that it replaces. */
const ENTRY = [
  ...['date', 'quantity', 'unitId', 'unitName', 'unitSingular', 'unitPoints', 'activityUnitId'],
  ...['activityId', 'activityName', 'activityCategory', 'activityCategorySlug'],
  ...['visible', 'visible_in_challenge_creation', 'visible_in_log'],
  ...['activityLogId', 'points', 'pointsPerUnit', 'unit', 'categoryId', 'categoryName'],
  ...['inputDevice', 'vendorId'],
];

/** The first day of a time filter. */
export function periodStart(filterId: string, today: Day): Day {
  const starts: Record<string, Day | undefined> = {
    1: today - weekdayOf(today),
    2: today - 29,
    4: today - HISTORY + 1,
    5: today - HISTORY + 1,
  };
  const start = starts[filterId];
  if (start === undefined) {
    throw new Refusal(400, 'invalid_parameter', '', `timePeriodId: ${filterId}`);
  }
  return start;
}

const newestFirst = (one: Log, other: Log) => other.id - one.id;
const latestDayFirst = (one: Log, other: Log) => other.day - one.day || other.id - one.id;

function readEntry(entry: Record<string, unknown>, today: Day) {
  knownOnly(entry, ...ENTRY);
  const unit = findUnit(entry.activityUnitId);
  if (!unit) throw notFound(`activity unit ${String(entry.activityUnitId)}`);
  const quantity = Number(entry.quantity);
  if (!(quantity > 0)) {
    throw new Refusal(400, 'invalid_quantity', '', `quantity: ${String(entry.quantity)}`);
  }
  const day = readDay(entry.date, 'date');
  if (day > today)
    throw new Refusal(400, 'invalid_date', 'You can’t track activity ahead of time.');
  return { unit, quantity, day, trackedOn: today };
}

function listLogs({ book, userId, today }: Viewer, query: Record<string, string>): Log[] {
  knownOnly(query, 'timePeriodId', 'idLessThan', 'maxCount', 'startDate', 'endDate', 'offset');
  const { timePeriodId, startDate, endDate } = query;
  if (!timePeriodId && !startDate && !endDate) {
    throw new Refusal(400, 'missing_field', '', 'timePeriodId, startDate or endDate');
  }
  const from = startDate
    ? readDay(startDate, 'startDate')
    : timePeriodId
      ? periodStart(timePeriodId, today)
      : -Infinity;
  const to = endDate ? readDay(endDate, 'endDate') : Infinity;
  const logs = book
    .diaryOf(userId, today)
    .logs.filter(({ day, isDeleted }) => !isDeleted && from <= day && day <= to)
    .sort(timePeriodId ? newestFirst : latestDayFirst);
  return pageOf(logs, query).rows;
}

/** What members track, and take back. */
export function registerLogs(route: Route<Viewer>): void {
  route('GET', 'activity_logs', (viewer, { query }) =>
    listLogs(viewer, query).map((log) => presentLog(log, viewer.language)),
  );
  route('POST', 'activity_logs', (viewer, { body }) => {
    const { book, userId, today } = viewer;
    knownOnly(
      body,
      ...['activities', 'shareWithFilterId', 'text', 'image', 'uuid'],
      'preventActivityStreamsCreation',
    );
    const { uuid } = requireFields(body, 'uuid', 'activities');
    const { answers } = book.diaryOf(userId, today);
    // A request that was sent again is recorded once.
    if (answers.has(uuid)) return answers.get(uuid);
    const { activities } = body as { activities: Record<string, unknown>[] };
    if (!Array.isArray(activities) || !activities.length) {
      throw new Refusal(400, 'missing_field', '', 'activities is empty');
    }
    const entries = activities.map((entry) => readEntry(entry, today));
    const answer = tellAwards(viewer, () => ({
      activityLogIds: entries.map((entry) => book.track(userId, entry).id),
    }));
    answers.set(uuid, answer);
    return answer;
  });
  route('DELETE', 'activity_logs/:id', ({ book, userId, today }, { params }) => {
    const { logs } = book.diaryOf(userId, today);
    const log = logs.find(({ id, isDeleted }) => String(id) === params.id && !isDeleted);
    if (!log) throw notFound('activity log');
    book.erase(userId, log);
    return {};
  });
}
