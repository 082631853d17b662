import { startOfDay, type Day } from '../days';
import { sum, type Log } from '../routes/challenges/records';
import type { Viewer } from '../routes/challenges/viewer';
import type { Member, World } from '../world';

interface Grant {
  userId: number;
  points: number;
  /** What they were earned with, such as the slug of a task. */
  reason: string;
  /** Milliseconds. */
  at: number;
}

const grantsOf = (world: World) => world.store('grants', (): Grant[] => []);

/** Points for something else than tracking; levels and the day's points count them. */
export function grantPoints(
  world: World,
  { userId }: Member,
  points: number,
  reason: string,
): void {
  grantsOf(world).push({ userId, points, reason, at: Date.now() });
}

/** What the member has tracked for the days from one to another. */
export const logsBetween = ({ book, userId, today }: Viewer, from: Day, to: Day): Log[] =>
  book
    .diaryOf(userId, today)
    .logs.filter(({ isDeleted, day }) => !isDeleted && from <= day && day <= to);

const grantsBetween = ({ world, userId, zone }: Viewer, from: Day, to: Day): Grant[] => {
  const [start, end] = [startOfDay(from, zone), startOfDay(to + 1, zone)];
  return grantsOf(world).filter(
    (grant) => grant.userId === userId && start <= grant.at && grant.at < end,
  );
};

/** How often the member has been paid for something in those days. */
export const countGrants = (viewer: Viewer, reason: string, from: Day, to: Day): number =>
  grantsBetween(viewer, from, to).filter((grant) => grant.reason === reason).length;

/** All points of the member for those days. */
export function pointsBetween(viewer: Viewer, from: Day, to: Day): number {
  const grants = grantsBetween(viewer, from, to);
  return Math.round(sum([...logsBetween(viewer, from, to), ...grants].map(({ points }) => points)));
}
