import { randomUUID } from 'node:crypto';

import type { Caller } from '../caller';
import { say } from '../data/activities';
import { knownOnly, notFound, Refusal, requireFields } from '../http';
import { sendPage } from '../pages/html';
import type { Platform } from '../platform';
import { eventsOf, upcomingEventsOf } from '../shared/events';
import { friendsOf, type FriendRecord } from '../shared/friends';
import { communitiesOf, type Gathering } from '../shared/gatherings';
import { notify } from '../shared/notifications';
import { pageOf } from '../shared/paging';
import { byFirstName, isHidden, membersOf, personOf } from '../shared/people';
import type { Member, World } from '../world';

import { viewerOf } from './challenges/viewer';
import { profile } from './session/records';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** How somebody without an account comes in. */
const joiningOf = (world: World, inviter: Member) =>
  `Sign up in the app with this address and the program code ${world.companyOf(inviter).subdomain}.`;

const isNamed = (text: string) => {
  const wanted = text.trim().toLowerCase();
  return ({ firstName, lastName, preferredName }: Member) =>
    [`${firstName} ${lastName}`, `${preferredName} ${lastName}`].some((name) =>
      name.toLowerCase().includes(wanted),
    );
};

/** Somebody whom others can still find and befriend. */
function presentMemberOf(world: World, userId: unknown): Member {
  if (world.hasLeft(userId)) throw notFound('user');
  return world.memberOf(userId);
}

const invitationTo = ({ world, userId }: Caller, { userId: otherId }: Member) =>
  friendsOf(world).find((one) => one.byUserId === userId && one.userId === otherId);

/** The names of what both take part in. */
function sharedWith(caller: Caller, { userId: otherId }: Member) {
  const { book, language, userId, world } = viewerOf(caller);
  const areIn = ({ members }: Gathering) => members.has(userId) && members.has(otherId);
  const present = ({ id, name }: Gathering) => ({ id, name: say(name, language) });
  const challenges = [...book.challenges.values()].filter(
    ({ isSolo, people }) => !isSolo && people.has(userId) && people.has(otherId),
  );
  return {
    challenges: challenges.map(({ id, name }) => ({ id, name: say(name, language) })),
    groups: [...communitiesOf(world).values()].filter(areIn).map(present),
    events: [...eventsOf(world).values()].filter(areIn).map(present),
  };
}

function presentSuggestion(caller: Caller, member: Member) {
  const { world } = caller;
  const { id, firstName, lastName, preferredName, ...person } = personOf(world, member);
  return {
    id,
    email: member.email,
    firstname: firstName,
    lastname: lastName,
    preferredName,
    imageUrl: person.imageUrl,
    company_id: person.companyId ?? 0,
    department: person.department,
    location: person.location,
    is_invited: Boolean(invitationTo(caller, member)),
    ...sharedWith(caller, member),
  };
}

function presentInvitation(world: World, { id, email, userId, isAccepted }: FriendRecord) {
  const member = userId === null ? undefined : world.memberOf(userId);
  const person = member && personOf(world, member);
  return {
    id,
    inviteeEmail: email,
    accepted: isAccepted ? 1 : 0,
    inviteeUserId: userId,
    invitee_user_id: userId,
    invitee: {
      firstname: person?.firstName ?? '',
      lastname: person?.lastName ?? '',
      ...(person?.imageUrl && { imageUrl: person.imageUrl }),
      companyId: person?.companyId ?? 0,
      ...(person?.department && { department: person.department }),
      location: person?.location ?? '',
    },
  };
}

/** Another member's profile, as the viewer may see it. */
function presentProfile(caller: Caller, member: Member) {
  const { world } = caller;
  const { preferredName, firstName, lastName, location, department, company } = profile(
    world,
    member,
  );
  return {
    userId: member.userId,
    preferredName,
    firstName,
    lastName,
    avatarURL: personOf(world, member).avatarURL,
    dateRegistered: member.dateRegistered,
    location,
    department,
    company: company ?? { id: 0 },
    friendsAndFamilyInviteId: invitationTo(caller, member)?.id ?? null,
    upcomingEvents: upcomingEventsOf(caller, member),
  };
}

function tellInvited({ world, member }: Caller, { email, userId, proof }: FriendRecord): void {
  const { displayName } = personOf(world, member);
  const invited = userId === null ? undefined : world.memberOf(userId);
  const joining = invited ? '' : ` ${joiningOf(world, member)}`;
  world.sendMail({
    to: invited?.email ?? email,
    subject: `${displayName} added you to their friends & family`,
    text: `Accept, and you will see what ${displayName} shares with friends and family.${joining}`,
    links: [{ label: 'Accept', url: `http://${world.domain}/outside/friends/${proof}` }],
  });
  if (!invited) return;
  notify(world, invited, {
    type: 'platform_invite',
    text: {
      en: '{userString} added you to their friends & family',
      fr: '{userString} vous a ajouté à ses amis et sa famille',
    },
    values: { userString: displayName },
    about: { entityType: 'user', entityId: member.userId },
    from: member,
  });
}

function invite(caller: Caller, body: Record<string, unknown>) {
  knownOnly(body, 'email', 'userId');
  const { world, userId } = caller;
  const email = String(body.email ?? '').trim();
  if (email && !EMAIL.test(email)) {
    throw new Refusal(400, 'invalid_parameter_value', 'Enter a valid email address.');
  }
  const invited = email
    ? world.findMember(email)
    : presentMemberOf(world, requireFields(body, 'userId').userId);
  if (invited?.userId === userId) {
    throw new Refusal(400, 'invalid_parameter_value', 'This is your own account.');
  }
  const isKnown = friendsOf(world).some(
    (one) =>
      one.byUserId === userId &&
      (invited ? one.userId === invited.userId : one.email.toLowerCase() === email.toLowerCase()),
  );
  if (isKnown) {
    throw new Refusal(409, 'already_invited', 'You have already invited this person.');
  }
  const record: FriendRecord = {
    id: world.nextId(),
    byUserId: userId,
    email,
    userId: invited?.userId ?? null,
    isAccepted: false,
    proof: randomUUID(),
  };
  friendsOf(world).unshift(record);
  tellInvited(caller, record);
  return presentInvitation(world, record);
}

/** Accepts; somebody without an account becomes a friend as they sign up. */
function accept(world: World, proof: string): FriendRecord {
  const record = friendsOf(world).find((one) => one.proof === proof);
  if (!record) throw notFound('invitation');
  record.userId ??= world.findMember(record.email)?.userId ?? null;
  record.isAccepted = true;
  return record;
}

/** Members as others find, see and befriend them. */
export function registerPeople({ page, route, world }: Platform): void {
  route('GET', 'memberships/challengees', (caller, { query }) => {
    knownOnly(query, 'action', 'search', 'offset', 'maxCount');
    if (query.action !== 'search_users') throw new Refusal(400, 'invalid_parameter', '', 'action');
    const people = membersOf(world, caller.program)
      .filter(isNamed(query.search ?? ''))
      .sort(byFirstName);
    const { rows, total } = pageOf(
      people.map((member) => ({ ...member, id: member.userId })),
      query,
    );
    const users = rows.map((member) => {
      const { id, firstName, lastName, preferredName, ...person } = personOf(world, member);
      const { imageUrl: avatarUrl, department, location } = person;
      return {
        id,
        firstname: firstName,
        lastname: lastName,
        preferredName,
        avatarUrl,
        department,
        location,
      };
    });
    return { view: { users }, total };
  });

  route('GET', 'users/platform_invitation_suggestions', (caller, { query }) => {
    knownOnly(query, 'corporate', 'search', 'email', 'offset', 'maxCount');
    const open = world.members.filter(
      ({ registration, userId }) => !registration && !isHidden(world, userId, 'private_search'),
    );
    if (query.email !== undefined) {
      const found = open.filter(({ email }) => email.toLowerCase() === query.email!.toLowerCase());
      return {
        data: found.map((member) => presentSuggestion(caller, member)),
        total: found.length,
      };
    }
    const people = open.filter(isNamed(query.search ?? '')).sort(byFirstName);
    const { rows, total } = pageOf(
      people.map((member) => ({ id: member.userId })),
      query,
    );
    return { data: rows.map(({ id }) => presentSuggestion(caller, world.memberOf(id))), total };
  });

  route('GET', 'users/platform_invitations', ({ userId }) => {
    const sent = friendsOf(world).filter(
      (one) => one.byUserId === userId && !world.hasLeft(one.userId),
    );
    return { data: sent.map((record) => presentInvitation(world, record)), total: sent.length };
  });
  route('POST', 'users/platform_invitations', (caller, { body }) => invite(caller, body));
  route('DELETE', 'users/platform_invitations/:id', ({ userId }, { params }) => {
    const all = friendsOf(world);
    const index = all.findIndex(({ id }) => String(id) === params.id);
    if (index < 0) throw notFound('invitation');
    if (all[index]!.byUserId !== userId) throw new Refusal(403, 'forbidden');
    all.splice(index, 1);
    return {};
  });
  page('GET', 'outside/friends/:proof', ({ params }, reply) => {
    const { byUserId, userId } = accept(world, (params as { proof: string }).proof);
    return userId === null
      ? sendPage(
          reply,
          'One more step',
          `<article>${joiningOf(world, world.memberOf(byUserId))}</article>`,
        )
      : sendPage(
          reply,
          'You are friends now',
          '<article>Thank you. You can close this page.</article>',
        );
  });

  route('GET', 'users/:id', (caller, { params }) =>
    presentProfile(caller, presentMemberOf(world, params.id)),
  );
}
