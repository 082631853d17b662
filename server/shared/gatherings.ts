import type { Words } from '../data/activities';
import { CLOSED_COMMUNITY, COMMUNITIES, EVENTS } from '../data/gatherings';
import { chance } from '../routes/challenges/habits';
import type { World } from '../world';

export interface Gathering {
  id: number;
  /** The subdomain of the programme. */
  program: string;
  name: Words;
  /** The name of a picture. */
  picture: string;
  members: Set<number>;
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
      .filter((member) => member.userId > 1 && world.companyOf(member).subdomain === DEMO_PROGRAM)
      .filter(({ userId }) => chance(id, userId, 0) * 100 < share)
      .map(({ userId }) => userId),
  );

export const communitiesOf = (world: World) =>
  world.store('communities', () => {
    const communities = COMMUNITIES.map(({ share, ...plan }): Gathering => {
      const id = world.nextId();
      return { ...plan, id, program: DEMO_PROGRAM, members: membersOf(world, id, share) };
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
