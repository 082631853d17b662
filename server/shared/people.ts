import { departmentOf, placeOf } from '../routes/session/records';
import type { Member, World } from '../world';

import { portraitOf } from './pictures';

/** A member as others see them in rows, avatars and lists, in every spelling that answers use. */
export function personOf(world: World, member: Member) {
  const { userId, firstName, lastName, preferredName } = member;
  const { companyId, programName } = world.companyOf(member);
  const picture = portraitOf(world, member);
  return {
    id: userId,
    userId,
    firstName,
    lastName,
    preferredName,
    displayName: `${preferredName || firstName} ${lastName}`,
    imageURL: picture,
    imageUrl: picture,
    avatarURL: picture,
    companyId,
    companyName: companyId ? programName : null,
    department: departmentOf(member)?.department_name ?? '',
    location: placeOf(world, member, member.locationIds.at(-1))?.location_name ?? '',
  };
}

/** The little that events and communities tell of their people. */
export function briefOf(world: World, member: Member) {
  const { userId, firstName, lastName, preferredName, imageURL } = personOf(world, member);
  return { userId, firstName, lastName, preferredName, imageURL };
}

/** Everybody in a programme who has finished their registration. */
export const membersOf = (world: World, program: string): Member[] =>
  world.members.filter(
    (member) => !member.registration && world.companyOf(member).subdomain === program,
  );

export const byFirstName = (one: Member, other: Member): number =>
  one.firstName.localeCompare(other.firstName) || one.userId - other.userId;

/** Where members can keep out of what others see, by the slugs of their privacy settings. */
export type PrivacyArea =
  | 'challenges_participation'
  | 'challenge_leaderboard'
  | 'main_leaderboard'
  | 'events_participation'
  | 'communities_participation'
  | 'private_search'
  | 'challenge_teams';

const choicesOf = (world: World) => world.store('privacy', () => new Map<string, boolean>());

/** A few people of the demo data hide everywhere, and whoever has left is in no list. */
export const isHidden = (world: World, userId: number, area: PrivacyArea): boolean =>
  world.hasLeft(userId) ||
  (choicesOf(world).get(`${userId}/${area}`) ?? (userId <= world.lastDemoId && userId % 41 === 7));

export function hide(world: World, userId: number, area: string, isHidden = true): void {
  choicesOf(world).set(`${userId}/${area}`, isHidden);
}
