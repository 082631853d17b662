import type { Caller, Question } from '../caller';
import type { EventPlan } from '../data/events';
import { readDay } from '../days';
import { knownOnly, notFound, readIds, Refusal } from '../http';
import type { Platform } from '../platform';
import {
  attendeesOf,
  createEvent,
  eventsOf,
  hasStarted,
  isOver,
  isStaff,
  presentEvent,
  timesOf,
  visibleEvents,
  type EventRecord,
} from '../shared/events';
import { invitationOf, invite } from '../shared/gatherings';
import { tellsOfEventInvitation } from '../shared/notices';
import { pageOf } from '../shared/paging';
import { personOf } from '../shared/people';
import { keepPicture } from '../shared/pictures';
import { addPost } from '../shared/posts';

const MOST = 99999;
const EVERYBODY = [
  'name',
  'start_date',
  'end_date',
  'start_time',
  'end_time',
  'description',
  'location_address',
  'privacy',
  'picture',
];
const STAFF = ['maxParticipants', 'type', 'locations', 'department', 'points', 'cost'];

function eventFor(caller: Caller, id: unknown): EventRecord {
  const event = visibleEvents(caller).find((one) => String(one.id) === String(id));
  if (!event) {
    throw new Refusal(404, 'resource_not_found', 'This event is no longer available.');
  }
  return event;
}

function ownedBy(caller: Caller, id: unknown): EventRecord {
  const event = eventFor(caller, id);
  if (event.ownerId !== caller.userId && !isStaff(caller)) {
    throw new Refusal(403, 'forbidden', 'Only its owner may change this event.');
  }
  return event;
}

function list(caller: Caller, query: Question['query']) {
  knownOnly(query, 'maxCount', 'offset', 'pastAttended', 'invited', 'recommended');
  const { userId } = caller;
  const all = visibleEvents(caller);
  const coming = all.filter((event) => !isOver(caller, event));
  const choose = () => {
    if (query.pastAttended) {
      return all.filter((event) => isOver(caller, event) && event.members.has(userId)).reverse();
    }
    if (query.invited) return coming.filter((event) => invitationOf(event, userId));
    if (!query.recommended) return coming;
    return coming.filter(
      (event) => !hasStarted(caller, event) && (event.points > 0 || event.members.size > 20),
    );
  };
  return pageOf(choose(), query, 24).rows.map((event) => presentEvent(caller, event));
}

function readTime(value: unknown, name: string): string {
  if (!/^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/.test(String(value))) {
    throw new Refusal(400, 'invalid_parameter', '', `${name} is no time: ${String(value)}`);
  }
  return String(value);
}

function readAmount(value: unknown, name: string): number {
  const amount = Number(value || 0);
  if (!(amount >= 0 && amount <= MOST)) {
    throw new Refusal(400, 'invalid_parameter', `Enter a number from 0 to ${MOST}.`, name);
  }
  return amount;
}

const isGiven = (value: unknown) => value !== undefined;

/** Start and end; what the form leaves out stays as it is. */
function readTimes(body: Record<string, unknown>, held: Pick<EventRecord, 'startsAt' | 'endsAt'>) {
  const read = (side: 'start' | 'end', before: string) => {
    const [day, time] = before.split('T');
    const [dayField, timeField] = [`${side}_date`, `${side}_time`];
    if (isGiven(body[dayField])) readDay(body[dayField], dayField);
    const newTime = isGiven(body[timeField]) ? readTime(body[timeField], timeField) : time;
    return `${String(body[dayField] ?? day)}T${newTime}`;
  };
  const times = { startsAt: read('start', held.startsAt), endsAt: read('end', held.endsAt) };
  if (times.endsAt < times.startsAt) {
    throw new Refusal(400, 'invalid_parameter', 'The event ends before it begins.');
  }
  return times;
}

/** What a form has sent. */
function readFields(
  caller: Caller,
  body: Record<string, unknown>,
  held: Pick<EventRecord, 'startsAt' | 'endsAt'>,
): Partial<EventRecord> {
  knownOnly(body, ...EVERYBODY, ...(isStaff(caller) ? STAFF : []));
  const { name, description, location_address: address, privacy, picture, type } = body;
  if (isGiven(name) && !String(name).trim()) {
    throw new Refusal(400, 'missing_field', 'Give your event a name.');
  }
  if (isGiven(type) && type !== 'company' && type !== 'user') {
    throw new Refusal(400, 'invalid_parameter', '', 'type');
  }
  const amounts = (['maxParticipants', 'points', 'cost'] as const).filter((field) =>
    isGiven(body[field]),
  );
  return {
    ...readTimes(body, held),
    ...(isGiven(name) && { name: String(name) }),
    ...(isGiven(description) && { description: String(description ?? '') }),
    ...(isGiven(address) && { address: String(address ?? '') }),
    ...(isGiven(privacy) && { isPrivate: privacy === 1 }),
    ...(isGiven(picture) && { picture: keepPicture(caller.world, picture) ?? '' }),
    ...(isGiven(type) && { isCompany: type === 'company' }),
    ...(isGiven(body.locations) && { locations: readIds(body.locations, 'locations') }),
    ...(isGiven(body.department) && {
      department: body.department === null ? null : Number(body.department),
    }),
    ...Object.fromEntries(amounts.map((field) => [field, readAmount(body[field], field)])),
  };
}

function join(caller: Caller, event: EventRecord): void {
  const { members, maxParticipants } = event;
  if (members.has(caller.userId)) return;
  if (hasStarted(caller, event)) {
    throw new Refusal(409, 'event_started', 'This event has already started.');
  }
  if (maxParticipants && members.size >= maxParticipants) {
    throw new Refusal(409, 'event_full', 'This event is full.');
  }
  members.add(caller.userId);
  event.invitations = event.invitations.filter(({ userId }) => userId !== caller.userId);
}

/** Events, and who goes to them. */
export function registerEvents({ control, route }: Platform): void {
  route('GET', 'events', (caller, { query }) => list(caller, query));
  route('GET', 'events/:id', (caller, { params }) =>
    presentEvent(caller, eventFor(caller, params.id)),
  );
  route('POST', 'events', (caller, { body }) => {
    const { world, userId, program } = caller;
    const missing = ['name', 'start_date', 'end_date', 'start_time', 'end_time'].find(
      (field) => !body[field],
    );
    if (missing)
      throw new Refusal(400, 'missing_field', 'Check the event’s name and time.', missing);
    const fields = readFields(caller, body, { startsAt: '', endsAt: '' });
    const event = createEvent({ id: world.nextId(), program, ownerId: userId, ...fields });
    eventsOf(world).set(event.id, event);
    if (!event.isPrivate) {
      const kind = event.isCompany ? 'add_company_event' : 'add_event';
      addPost(world, caller.member, { kind, about: { type: 'event', id: event.id } });
    }
    return { event: presentEvent(caller, event) };
  });
  route('PUT', 'events/:id', (caller, { body, params }) => {
    const event = ownedBy(caller, params.id);
    Object.assign(event, readFields(caller, body, event));
    return { event: presentEvent(caller, event) };
  });
  route('DELETE', 'events/:id', (caller, { params }) => {
    eventsOf(caller.world).delete(ownedBy(caller, params.id).id);
    return {};
  });
  route('POST', 'events/:id/invitations', (caller, { body, params }) => {
    knownOnly(body, 'inviteList', 'message', 'inviteEmailList');
    const event = eventFor(caller, params.id);
    if (!event.members.has(caller.userId)) throw new Refusal(403, 'forbidden');
    invite(caller, event, readIds(body.inviteList, 'inviteList'), tellsOfEventInvitation);
    return {};
  });

  route('POST', 'memberships/events/:id', (caller, { params }) => {
    const event = eventFor(caller, params.id);
    join(caller, event);
    return presentEvent(caller, event);
  });
  route('DELETE', 'memberships/events/:id', (caller, { params }) => {
    const event = eventFor(caller, params.id);
    const { eventName } = presentEvent(caller, event);
    if (!event.members.delete(caller.userId)) throw notFound('membership');
    return { eventName };
  });
  route('GET', 'memberships/events/:id', (caller, { params, query }) => {
    knownOnly(query, 'start', 'maxCount', 'order');
    const people = attendeesOf(caller, eventFor(caller, params.id));
    const { rows } = pageOf(
      people.map((member) => ({ ...personOf(caller.world, member) })),
      query,
    );
    return rows.map(
      ({ id, imageUrl, preferredName, firstName, lastName, location, department }) => ({
        id,
        imageUrl,
        preferredName,
        firstName,
        lastName,
        location: location || 'global',
        department: department || 'global',
      }),
    );
  });

  // An event for a fresh member: their own, or a colleague's, to which they may be invited.
  control('POST', 'events', (caller, { body }) => {
    const {
      isInvited,
      isOthers,
      size = 0,
      ...plan
    } = body as Partial<EventPlan & EventRecord> & {
      isInvited?: boolean;
      isOthers?: boolean;
    };
    const { world, userId, program } = caller;
    const colleague = world.members[1]!;
    const isForeign = isInvited || isOthers;
    const ownerId = isForeign ? colleague.userId : userId;
    const times = timesOf({ name: '', picture: '', days: 3, hour: 10, ...plan });
    const id = world.nextId();
    const others = world.members.slice(1, 1 + size).map((member) => member.userId);
    const members = new Set([ownerId, ...others]);
    const event = createEvent({
      program,
      picture: 'lake',
      ...times,
      ...plan,
      id,
      ownerId,
      members,
    });
    eventsOf(world).set(id, event);
    if (isInvited) {
      const inviter = { ...caller, member: colleague, userId: ownerId };
      invite(inviter, event, [userId], tellsOfEventInvitation);
    }
    return { id };
  });
}
