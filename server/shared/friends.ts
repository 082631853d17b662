import type { Member, World } from '../world';

/** An invitation to a member's friends and family. */
export interface FriendRecord {
  id: number;
  byUserId: number;
  /** As the member has typed or chosen it. */
  email: string;
  /** Known once somebody has this address. */
  userId: number | null;
  isAccepted: boolean;
  /** Ends the link of the mail. */
  proof: string;
}

const DEMO_FRIENDS = [3, 12, 27];

/** Everybody's invitations, newest first. */
export const friendsOf = (world: World) =>
  world.store('friends', (): FriendRecord[] => {
    const [demo] = world.members;
    const record = (email: string, userId: number | null, isAccepted: boolean) => ({
      id: world.nextId(),
      byUserId: demo!.userId,
      email,
      userId,
      isAccepted,
      proof: `demo-${userId ?? 'stranger'}`,
    });
    return [
      record('robin.lindqvist@family.example', null, false),
      ...DEMO_FRIENDS.map((userId) => record('', userId, true)),
    ];
  });

/** Whether posts that the member shares with friends and family are for this person, too. */
export const isFriendOf = (world: World, member: Pick<Member, 'userId'>, userId: number): boolean =>
  friendsOf(world).some(
    (one) => one.byUserId === member.userId && one.userId === userId && one.isAccepted,
  );

/** Whoever was invited by their address is known to the inviters from now on. */
export function meetInviters(world: World, { email, userId }: Member): void {
  for (const one of friendsOf(world)) {
    if (one.email.toLowerCase() === email.toLowerCase()) one.userId ??= userId;
  }
}
