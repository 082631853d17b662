import type { Words } from '../data/activities';
import { NOTIFICATION_ROWS } from '../data/preferences';
import type { Member, World } from '../world';

import { isOn } from './preferences';

export interface Notice {
  /** Such as "group_invite". */
  type: string;
  /** Holds the names of the values in braces. */
  text: Words;
  /** HTML. */
  values?: Record<string, Words>;
  /** What opens when it is pressed; an administrator's may open nothing. */
  about?: { entityType: string; entityId: number | string };
  /** Whose picture stands beside it. */
  from?: Member;
  /** The name of a picture, where nobody's portrait belongs. */
  picture?: string;
  /** A path within the app, from an administrator. */
  deepLink?: string;
  /** An important update, with its title. */
  isPriority?: boolean;
  title?: Words;
}

export interface NotificationRecord extends Notice {
  id: number;
  userId: number;
  /** Milliseconds. */
  sentAt: number;
  isRead: boolean;
  isClicked: boolean;
}

const allOf = (world: World) =>
  world.store('notifications', () => new Map<number, NotificationRecord[]>());

/** A member's notifications, newest first. */
export function notificationsOf(world: World, userId: number): NotificationRecord[] {
  const all = allOf(world);
  if (!all.has(userId)) all.set(userId, []);
  return all.get(userId)!;
}

/** Whether the member has left the switch for such notices on; most kinds have none. */
function isWanted(world: World, userId: number, { type, about }: Notice): boolean {
  // Invitations to a team lead to its challenge.
  const isToTeam = type === 'group_invite' && about?.entityType === 'challenge';
  const kind = isToTeam ? 'challenge_invite' : type;
  const row = NOTIFICATION_ROWS.find((one) => one.type === kind);
  return !row || isOn(world, userId, row);
}

/** Tells a member something, unless they have chosen not to be told. */
export function notify(
  world: World,
  { userId }: Pick<Member, 'userId'>,
  notice: Notice & Partial<NotificationRecord>,
): NotificationRecord {
  const state = { sentAt: Date.now(), isRead: false, isClicked: false };
  const record = { ...state, ...notice, id: world.nextId(), userId };
  if (isWanted(world, userId, notice)) notificationsOf(world, userId).unshift(record);
  return record;
}
