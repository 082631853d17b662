import type { Words } from '../data/activities';
import { CLOSED_COMMUNITY, COMMUNITIES } from '../data/gatherings';
import type { Caller } from '../caller';
import { notFound } from '../http';
import { chance } from '../routes/challenges/habits';
import type { Member, World } from '../world';

import { notify, type Notice } from './notifications';
import {
  byFirstName,
  isHidden,
  membersOf as colleaguesOf,
  personOf,
  type PrivacyArea,
} from './people';

export interface Gathering {
  id: number;
  /** The subdomain of the programme. */
  program: string;
  name: Words;
  /** The name of a picture. */
  picture: string;
  ownerId: number;
  members: Set<number>;
  invitations: { userId: number; byUserId: number }[];
}

export interface CommunityRecord extends Gathering {
  /** HTML. */
  description: Words;
  type: 'public' | 'private';
  hasOldPicture: boolean;
  /** Upcoming events of its own. */
  numEvents: number;
}

export const DEMO_PROGRAM = 'northwind';

/** The same people of the demo company each time. */
export const membersOf = (world: World, id: number, share: number) =>
  new Set(
    world.members
      .filter(
        (member) =>
          member.userId > 1 &&
          member.userId <= world.lastDemoId &&
          world.companyOf(member).subdomain === DEMO_PROGRAM,
      )
      .filter(({ userId }) => chance(id, userId, 0) * 100 < share)
      .map(({ userId }) => userId),
  );

/** The demo member is invited to the communities with these places in the list. */
const INVITING = [8, 12, 20];
/** … and belongs to these. */
const JOINED = [7, 10, 14, 23, 31];
export const DEMO_MEMBER = 1;

/** People who hide from lists belong to it, too. */
export function firstOf(world: World, count: number, area: PrivacyArea): Set<number> {
  const all = membersOf(world, 0, 100);
  const hidden = [...all].filter((userId) => isHidden(world, userId, area));
  return new Set(
    [...hidden.slice(0, 2), ...[...all].filter((id) => !hidden.includes(id))].slice(0, count),
  );
}

export const communitiesOf = (world: World) =>
  world.store('communities', () => {
    const communities = COMMUNITIES.map((plan, index): CommunityRecord => {
      const { name, picture, share, size, isPrivate, description = '', hasOldPicture } = plan;
      const id = world.nextId();
      const members = size
        ? firstOf(world, size, 'communities_participation')
        : membersOf(world, id, share);
      const ownerId = [...members][0] ?? 2;
      if (JOINED.includes(index)) members.add(DEMO_MEMBER);
      return {
        id,
        program: DEMO_PROGRAM,
        name,
        picture,
        description,
        type: isPrivate ? 'private' : 'public',
        ownerId,
        hasOldPicture: Boolean(hasOldPicture),
        numEvents: index % 4,
        members: members.add(ownerId),
        invitations: INVITING.includes(index) ? [{ userId: DEMO_MEMBER, byUserId: ownerId }] : [],
      };
    });
    return new Map(communities.map((community) => [community.id, community]));
  });

/** The number of a community that was closed. */
export const closedCommunityOf = (world: World) =>
  world.store('closedCommunity', () => ({ id: world.nextId(), name: CLOSED_COMMUNITY.name }));

export const invitationOf = ({ invitations }: Gathering, userId: number) =>
  invitations.find((invitation) => invitation.userId === userId);

/** Those whom the viewer may see in lists, by first name. */
export const openMembers = (
  { world, userId }: Caller,
  { members }: Gathering,
  area: PrivacyArea,
): Member[] =>
  [...members]
    .filter((id) => id === userId || !isHidden(world, id, area))
    .flatMap((id) => world.members.find((member) => member.userId === id) ?? [])
    .sort(byFirstName);

/** Invites colleagues who neither take part yet nor have been invited. */
export function invite(
  caller: Caller,
  gathering: Gathering,
  ids: number[],
  tell: (from: Member, userString: string, gathering: Gathering) => Notice,
): void {
  const { world, member: from, program, userId: byUserId } = caller;
  const known = new Set(colleaguesOf(world, program).map(({ userId }) => userId));
  if (ids.some((id) => !known.has(id))) throw notFound('user');
  const fresh = ids.filter((id) => !gathering.members.has(id) && !invitationOf(gathering, id));
  const notice = tell(from, personOf(world, from).displayName, gathering);
  for (const userId of fresh) {
    gathering.invitations.push({ userId, byUserId });
    notify(world, world.memberOf(userId), notice);
  }
}
