import { global } from '@/core/sessionRecord';

/** What is being recorded, with the session that it belongs to. */
const recordings = new Map<Promise<unknown>, string>();

/** Follows the recording of a task until it has ended. */
export function follow<T>(recording: Promise<T>): Promise<T> {
  const end = recording.catch(() => {});
  recordings.set(end, global.token);
  void end.then(() => recordings.delete(end));
  return recording;
}

/** The platform lists a task as open until it has recorded it: whoever loads the tasks waits for that. */
export const whenRecorded = (): Promise<unknown> =>
  Promise.all([...recordings].filter(([, token]) => token === global.token).map(([end]) => end));
