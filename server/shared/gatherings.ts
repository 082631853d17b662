import type { Words } from '../data/activities';
import { CLOSED_COMMUNITY, COMMUNITIES, EVENTS } from '../data/gatherings';
import { chance } from '../routes/challenges/habits';
import type { World } from '../world';

import { isHidden } from './people';

export interface Gathering {
  id: number;
  /** The subdomain of the programme. */
  program: string;
  name: Words;
  /** The name of a picture. */
  picture: string;
  members: Set<number>;
}

export interface CommunityRecord extends Gathering {
  /** HTML. */
  description: Words;
  type: 'public' | 'private';
  ownerId: number;
  hasOldPicture: boolean;
  /** Upcoming events of its own. */
  numEvents: number;
  invitations: { userId: number; byUserId: number }[];
}

export interface EventRecord extends Gathering {
  /** Milliseconds. */
  startsAt: number;
}

const DAY = 86400000;
const DEMO_PROGRAM = 'northwind';

const membersOf = (world: World, id: number, share: number) =>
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
const DEMO_MEMBER = 1;

/** People who hide from lists belong to it, too. */
function firstOf(world: World, count: number): Set<number> {
  const all = membersOf(world, 0, 100);
  const hidden = [...all].filter((userId) => isHidden(world, userId, 'communities_participation'));
  return new Set(
    [...hidden.slice(0, 2), ...[...all].filter((id) => !hidden.includes(id))].slice(0, count),
  );
}

export const communitiesOf = (world: World) =>
  world.store('communities', () => {
    const communities = COMMUNITIES.map((plan, index): CommunityRecord => {
      const { name, picture, share, size, isPrivate, description = '', hasOldPicture } = plan;
      const id = world.nextId();
      const members = size ? firstOf(world, size) : membersOf(world, id, share);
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

export const eventsOf = (world: World) =>
  world.store('events', () => {
    const today = new Date().setHours(0, 0, 0, 0);
    const events = EVENTS.map(({ share, days, hour, minute = 0, ...plan }): EventRecord => {
      const id = world.nextId();
      const startsAt = new Date(today + days * DAY).setHours(hour, minute);
      return { ...plan, id, program: DEMO_PROGRAM, startsAt, members: membersOf(world, id, share) };
    });
    return new Map(events.map((event) => [event.id, event]));
  });
