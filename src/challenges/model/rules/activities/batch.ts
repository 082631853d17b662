import type { ActivityToTrack, DateText, Id } from '../../types';

/** What tells one entry of a tracking screen from another. */
interface Entry {
  activityLogId?: number;
  activityId: Id;
  activityUnitId?: Id;
  date?: DateText;
}

const isSameActivity = (a: Entry, b: Entry) => String(a.activityId) === String(b.activityId);

/** Logs are told apart by their ids; entries that are no logs yet, by their activity, its unit and their day. */
function isSameEntry(a: Entry, b: Entry): boolean {
  if (a.activityLogId || b.activityLogId) return a.activityLogId === b.activityLogId;
  const isSameUnit = String(a.activityUnitId) === String(b.activityUnitId);
  return isSameActivity(a, b) && isSameUnit && (!a.date || !b.date || a.date === b.date);
}

export const hasActivityLog = <E extends Entry>(entries: E[], entry: Entry): E | undefined =>
  entries.find((one) => isSameEntry(one, entry));

export const removeActivity = <E extends Entry>(entries: E[], entry: Entry): E[] =>
  entries.filter((one) => !isSameEntry(one, entry));

/** Puts an entry first, in the place of its earlier version. */
const putFirst = <E extends Entry>(entries: E[], entry: E): E[] => {
  const earlier = hasActivityLog(entries, entry);
  return [entry, ...(earlier ? removeActivity(entries, earlier) : entries)];
};

/** What the member has changed and not yet sent. */
export interface TrackingBatch<E extends Entry = ActivityToTrack> {
  /** To be tracked, newest first; an edited log stands here with its new values. */
  pendingActivities: E[];
  /** Edited logs, newest first, by the ids of the logs that their new values replace. */
  changedActivities: E[];
  deletedActivities: E[];
}

interface UpdatePatch<E extends Entry, U extends Entry> {
  pendingActivities: E[];
  changedActivities?: E[];
  /** The units that can still be chosen. */
  activities?: U[];
  searchText: string;
  lastAddedItem: E;
}

/** The state of a tracking screen after an entry was added or edited. */
export function updateActivityData<E extends Entry, U extends Entry = Entry>(
  item: E,
  tracked: Entry[],
  pending: E[],
  changed: E[],
  deleted: Entry[],
  selectable: U[] = [],
): UpdatePatch<E, U> {
  const isPending = hasActivityLog(pending, item);
  const isChanged = hasActivityLog(tracked, item) && !hasActivityLog(deleted, item);
  return {
    pendingActivities: putFirst(pending, item),
    ...(isPending ? {} : { activities: selectable.filter((unit) => !isSameActivity(unit, item)) }),
    ...(isChanged ? { changedActivities: putFirst(changed, item) } : {}),
    searchText: '',
    lastAddedItem: item,
  };
}

export const removePendingActivity = <E extends Entry>(
  entry: Entry,
  pending: E[],
  changed: E[],
) => ({
  changedActivities: removeActivity(changed, entry),
  pendingActivities: removeActivity(pending, entry),
});

/** The state of a tracking screen after an entry was removed; a log is deleted with the batch. */
export function deleteActivityData<E extends Entry, L extends Entry>(
  entry: E,
  pending: E[],
  changed: E[],
  deleted: E[],
  tracked: Entry[],
  shown: L[],
) {
  const activityLogs = removeActivity(shown, entry);
  const isLog = entry.activityLogId && hasActivityLog(tracked, entry);
  if (!isLog) return { activityLogs, pendingActivities: removeActivity(pending, entry) };
  return {
    deletedActivities: [...deleted, entry],
    activityLogs,
    ...removePendingActivity(entry, pending, changed),
  };
}

/** Hands the values on to `deleteActivityLogs`. */
export type DeleteLogs = (
  requestKey: Id,
  logIds: number[] | Promise<number[]>,
  withToast?: boolean,
) => unknown;
/** Hands the values on to `trackActivity` and its answer back: whether the entries are stored. */
export type Track = (
  requestKey: Id,
  entries: ActivityToTrack[],
  shareWithFilterId: Id | undefined,
  text: unknown,
  image: unknown,
  fromChallengeStart?: boolean,
) => Promise<boolean>;

const idsOf = (entries: { activityLogId?: number }[]): number[] =>
  entries.flatMap(({ activityLogId }) => activityLogId ?? []);

/**
 * Sends a batch. The old versions of edited logs go only when the new ones are stored, but are asked for
 * at once, so that the request key stays busy until they have gone.
 */
export async function _trackActivities(
  requestKey: Id,
  pending: ActivityToTrack[],
  changed: { activityLogId?: number }[],
  deleted: { activityLogId?: number }[],
  shareWithFilterId: Id | undefined,
  text: unknown = '',
  image: unknown = '',
  fromChallengeStart: boolean | undefined,
  deleteLogs: DeleteLogs,
  track: Track,
): Promise<void> {
  const [replaced, removed] = [idsOf(changed), idsOf(deleted)];
  if (removed.length) deleteLogs(requestKey, removed);
  const storing = pending.length
    ? track(requestKey, pending, shareWithFilterId, text, image, fromChallengeStart)
    : Promise.resolve(true);
  if (replaced.length) {
    const idsToDelete = storing.then(
      (isStored) => (isStored ? replaced : []),
      () => [],
    );
    deleteLogs(requestKey, idsToDelete, false);
  }
  await storing;
}

/**
 * Sends what the member has changed. The answer comes when the new entries are stored or refused and all
 * deletions have begun; a screen may as well follow the flags of its request key.
 */
export async function submitActivities(
  requestKey: Id,
  pending: ActivityToTrack[],
  changed: { activityLogId?: number }[],
  deleted: { activityLogId?: number }[],
  shareWithFilterId: Id | undefined,
  _customizePost: boolean | undefined,
  fromChallengeStart: boolean | undefined,
  deleteLogs: DeleteLogs,
  track: Track,
  _navigation?: unknown,
): Promise<void> {
  const batch = [requestKey, pending, changed, deleted, shareWithFilterId] as const;
  await _trackActivities(...batch, false, false, fromChallengeStart, deleteLogs, track);
}
