import type { Words } from '../data/activities';
import type { Member, World } from '../world';

export interface Notice {
  /** Such as "group_invite". */
  type: string;
  /** Holds the names of the values in braces. */
  text: Words;
  values?: Record<string, Words>;
  /** What opens when it is pressed. */
  about: { entityType: string; entityId: number | string };
  /** Whose picture stands beside it. */
  from?: Member;
}

export interface NotificationRecord extends Notice {
  id: number;
  userId: number;
  /** Milliseconds. */
  sentAt: number;
  isRead: boolean;
  isClicked: boolean;
}

const allOf = (world: World) => world.store('notifications', (): NotificationRecord[] => []);

/** A member's notifications, newest first. */
export const notificationsOf = (world: World, userId: number): NotificationRecord[] =>
  allOf(world).filter((notification) => notification.userId === userId);

export function notify(world: World, { userId }: Member, notice: Notice): void {
  const state = { sentAt: Date.now(), isRead: false, isClicked: false };
  allOf(world).unshift({ ...notice, ...state, id: world.nextId(), userId });
}
