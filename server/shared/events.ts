import type { Caller } from '../caller';
import { say, type Words } from '../data/activities';
import { EVENTS, type EventPlan } from '../data/events';
import { listPlaces, placesOf } from '../data/places';
import { clockIn, dayText, todayIn, zoneOf } from '../days';
import type { Member, World } from '../world';

import {
  DEMO_MEMBER,
  DEMO_PROGRAM,
  firstOf,
  invitationOf,
  membersOf,
  openMembers,
  type Gathering,
} from './gatherings';
import { briefOf, isHidden } from './people';
import { pictureOf } from './pictures';

export interface EventRecord extends Gathering {
  /** HTML. */
  description: Words;
  /** What a clock where it takes place shows then: "2026-03-05T09:00:00". */
  startsAt: string;
  endsAt: string;
  place: string;
  address: string;
  isPrivate: boolean;
  /** The employer's own. */
  isCompany: boolean;
  points: number;
  /** 0 where everybody can come. */
  maxParticipants: number;
  cost: number;
  /** The places of work that it is for; every one when there is none. */
  locations: number[];
  /** The department that it is for. */
  department: number | null;
}

const SAMPLE = 5;
const AREA = 'events_participation';
const HOUR = 3600000;

/** The demo member goes to the events with these places in the list. */
const JOINED = [1, 2, 4, 6, 9, 16, 22, 28];
/** … and is invited to these. */
const INVITING = [10, 13, 18];

/** The times of a plan, as clocks here show them. */
export function timesOf({ days, hour, minute = 0, hours = 2 }: EventPlan) {
  const midnight = `${dayText(todayIn(zoneOf({ headers: {} })) + days)}T00:00:00Z`;
  const start = Date.parse(midnight) + (hour + minute / 60) * HOUR;
  const toText = (time: number) => new Date(time).toISOString().slice(0, 19);
  return { startsAt: toText(start), endsAt: toText(start + hours * HOUR) };
}

export const createEvent = (
  fields: Pick<EventRecord, 'id' | 'ownerId'> & Partial<EventRecord>,
) => ({
  program: DEMO_PROGRAM,
  name: '',
  description: '',
  picture: '',
  place: '',
  address: '',
  isPrivate: false,
  isCompany: false,
  points: 0,
  maxParticipants: 0,
  cost: 0,
  locations: [],
  department: null,
  members: new Set([fields.ownerId]),
  invitations: [],
  ...timesOf({ name: '', picture: '', days: 3, hour: 10 }),
  ...fields,
});

function createDemoEvent(world: World, plan: EventPlan, index: number): EventRecord {
  const { share = 0, size, isLocal, isFull, name, picture, description, place, address } = plan;
  const id = world.nextId();
  const members = size ? firstOf(world, size, AREA) : membersOf(world, id, share);
  const ownerId = [...members][0] ?? 2;
  if (JOINED.includes(index)) members.add(DEMO_MEMBER);
  const demo = world.memberOf(DEMO_MEMBER);
  const places = listPlaces(placesOf(world.companyOf(demo)));
  return createEvent({
    id,
    ownerId,
    name,
    picture,
    ...timesOf(plan),
    ...(description && { description }),
    ...(place && { place }),
    ...(address && { address }),
    isPrivate: Boolean(plan.isPrivate),
    isCompany: Boolean(plan.isCompany),
    points: plan.points ?? 0,
    maxParticipants: isFull ? members.size : 0,
    ...(isLocal && {
      locations: [...demo.locationIds, ...places.slice(0, 2).map((one) => one.location_id)],
      department: demo.departmentId,
    }),
    members,
    invitations: INVITING.includes(index) ? [{ userId: DEMO_MEMBER, byUserId: ownerId }] : [],
  });
}

export const eventsOf = (world: World) =>
  world.store('events', () => {
    const events = EVENTS.map((plan, index) => createDemoEvent(world, plan, index));
    return new Map(events.map((event) => [event.id, event]));
  });

export const isStaff = ({ member }: Pick<Caller, 'member'>): boolean => member.role !== 'user';
export const hasStarted = ({ zone }: Caller, { startsAt }: EventRecord) =>
  startsAt <= clockIn(zone);
export const isOver = ({ zone }: Caller, { endsAt }: EventRecord) => endsAt <= clockIn(zone);

/** Whether an event is meant for the viewer's place of work and department. */
function isFor({ member }: Caller, { locations, department }: EventRecord): boolean {
  const location = member.locationIds.at(-1);
  return (
    (!locations.length || (location !== undefined && locations.includes(location))) &&
    (department === null || department === member.departmentId)
  );
}

/** Every event that the viewer may see, by its start. */
export const visibleEvents = (caller: Caller): EventRecord[] =>
  [...eventsOf(caller.world).values()]
    .filter(
      (event) =>
        event.program === caller.program &&
        (event.members.has(caller.userId) ||
          event.ownerId === caller.userId ||
          isStaff(caller) ||
          Boolean(invitationOf(event, caller.userId)) ||
          (!event.isPrivate && isFor(caller, event))),
    )
    .sort((one, other) => one.startsAt.localeCompare(other.startsAt) || one.id - other.id);

export const attendeesOf = (caller: Caller, event: EventRecord): Member[] =>
  openMembers(caller, event, AREA);

/** The few whose pictures stand for all: the viewer before everybody else. */
function sampleOf(caller: Caller, attendees: Member[]) {
  const own = attendees.filter(({ userId }) => userId === caller.userId);
  const others = attendees.filter(({ userId }) => userId !== caller.userId);
  return [...own, ...others].slice(0, SAMPLE).map((member) => briefOf(caller.world, member));
}

const flag = (value: unknown) => (value ? 1 : 0);

export function presentEvent(caller: Caller, event: EventRecord) {
  const { world, language, userId } = caller;
  const attendees = attendeesOf(caller, event);
  const { size } = event.members;
  const nameOf = (id: number) => briefOf(world, world.memberOf(id));
  const inviters = event.invitations.filter((invitation) => invitation.userId === userId);
  return {
    eventId: event.id,
    eventName: say(event.name, language),
    eventDescription: say(event.description, language),
    eventImageURL: pictureOf(world, event.picture),
    eventLocation: event.place,
    eventAddress: event.address,
    eventDateTime: event.startsAt,
    eventEndDateTime: event.endsAt,
    eventPoints: event.points,
    eventMaxParticipants: event.maxParticipants,
    isPrivate: flag(event.isPrivate),
    isCompany: flag(event.isCompany),
    isMember: flag(event.members.has(userId)),
    isInvitation: flag(inviters.length),
    owner: nameOf(event.ownerId),
    numEventAttendees: size,
    numPrivateEventAttendees: size - attendees.length,
    eventAttendees: sampleOf(caller, attendees),
    eventInviters: inviters.map(({ byUserId }) => nameOf(byUserId)),
    isNotificationShown: true,
  };
}

/** What somebody goes to, as far as the viewer may know of it. */
export const upcomingEventsOf = (caller: Caller, { userId }: Member) =>
  userId !== caller.userId && isHidden(caller.world, userId, AREA)
    ? []
    : visibleEvents(caller)
        .filter((event) => event.members.has(userId) && !isOver(caller, event))
        .map((event) => presentEvent(caller, event));
