import type { Caller, Question } from '../caller';
import { say } from '../data/activities';
import { knownOnly, notFound, readIds, Refusal } from '../http';
import type { Platform } from '../platform';
import {
  communitiesOf,
  invitationOf,
  invite,
  openMembers as openMembersOf,
  type CommunityRecord,
} from '../shared/gatherings';
import { tellsOfCommunityInvitation } from '../shared/notices';
import { pageOf } from '../shared/paging';
import { briefOf, personOf } from '../shared/people';
import { keepPicture, pictureOf } from '../shared/pictures';
import { addPost } from '../shared/posts';
import type { Member } from '../world';

const SAMPLE = 5;
const MOST_RECOMMENDED = 15;
const MOST_RECENT = 7;

const allOf = ({ world, program, userId }: Caller): CommunityRecord[] =>
  [...communitiesOf(world).values()].filter(
    (community) =>
      community.program === program &&
      (community.type === 'public' ||
        community.members.has(userId) ||
        Boolean(invitationOf(community, userId))),
  );

function communityFor(caller: Caller, id: unknown): CommunityRecord {
  const community = allOf(caller).find((one) => String(one.id) === String(id));
  if (!community) {
    throw new Refusal(404, 'resource_not_found', 'This community is no longer available.');
  }
  return community;
}

function ownedBy(caller: Caller, id: unknown): CommunityRecord {
  const community = communityFor(caller, id);
  if (community.ownerId !== caller.userId && caller.member.role === 'user') {
    throw new Refusal(403, 'forbidden', 'Only its owner may change this community.');
  }
  return community;
}

const openMembers = (caller: Caller, community: CommunityRecord): Member[] =>
  openMembersOf(caller, community, 'communities_participation');

function presentBase(caller: Caller, community: CommunityRecord) {
  const { world, language, userId } = caller;
  const { id, name, description, type, ownerId, members, hasOldPicture } = community;
  const address = pictureOf(world, community.picture);
  const invitation = invitationOf(community, userId);
  const inviter = invitation && personOf(world, world.memberOf(invitation.byUserId));
  return {
    id,
    groupId: id,
    name: say(name, language),
    description: say(description, language),
    type,
    ownerId,
    ...(hasOldPicture ? { imageURL: address } : { groupImageURL: address }),
    isMember: members.has(userId),
    isInvitation: Boolean(invitation),
    isNotificationShown: true,
    ...(inviter && {
      invitedBy: {
        id: inviter.id,
        firstname: inviter.firstName,
        lastname: inviter.lastName,
        image_url: inviter.imageURL,
      },
    }),
  };
}

const sampleOf = (caller: Caller, community: CommunityRecord) =>
  openMembers(caller, community)
    .slice(0, SAMPLE)
    .map((member) => briefOf(caller.world, member));

/** As it stands in the paged lists. */
const presentEntry = (caller: Caller, community: CommunityRecord) => ({
  ...presentBase(caller, community),
  numMembers: community.members.size,
  numEvents: community.numEvents,
  members: sampleOf(caller, community),
});

/** Two lists name their counts otherwise. */
const presentTip = (caller: Caller, community: CommunityRecord) => {
  const { numMembers, numEvents, ...entry } = presentEntry(caller, community);
  return { ...entry, num_members: numMembers, num_events: numEvents };
};

function presentWhole(caller: Caller, community: CommunityRecord) {
  const { members: groupMembers, ...entry } = presentEntry(caller, community);
  const { size } = community.members;
  return {
    ...entry,
    groupMembers,
    numGroupMembers: String(size),
    numPrivateGroupMembers: String(size - openMembers(caller, community).length),
  };
}

const byName = (caller: Caller) => (one: CommunityRecord, other: CommunityRecord) =>
  say(one.name, caller.language).localeCompare(say(other.name, caller.language));

function list(caller: Caller, query: Question['query']) {
  knownOnly(query, 'filter', 'limit', 'start', 'search');
  const { userId, language } = caller;
  const wanted = (query.search ?? '').trim().toLowerCase();
  const all = allOf(caller);
  const invited = all.filter((community) => invitationOf(community, userId));
  const filters: Record<string, CommunityRecord[]> = {
    attending: all.filter(({ members }) => members.has(userId)),
    invites: invited,
    all,
  };
  const chosen = filters[query.filter ?? ''];
  if (!chosen) throw new Refusal(400, 'invalid_parameter', '', `filter: ${query.filter}`);
  const { rows, total } = pageOf(
    chosen
      .filter(({ name }) => say(name, language).toLowerCase().includes(wanted))
      .sort(byName(caller)),
    query,
  );
  return {
    groups: rows.map((community) => presentEntry(caller, community)),
    numGroups: total,
    numInvites: invited.length,
  };
}

interface Fields {
  name?: string;
  type?: 'public' | 'private';
  description?: string;
  picture?: string;
}

/** What a form has sent; a field that it leaves out stays as it is. */
function readFields(
  { world }: Caller,
  body: Record<string, unknown>,
  toBase64: (picture: string) => string,
): Fields {
  knownOnly(body, 'name', 'type', 'description', 'picture');
  const { name, type, description, picture } = body;
  if (name !== undefined && !String(name).trim()) {
    throw new Refusal(400, 'missing_field', 'Give your community a name.');
  }
  if (type !== undefined && type !== 'public' && type !== 'private') {
    throw new Refusal(400, 'invalid_parameter', '', 'type');
  }
  const kept = picture ? keepPicture(world, toBase64(String(picture))) : undefined;
  return {
    ...(name !== undefined && { name: String(name) }),
    ...(type && { type }),
    ...(description !== undefined && {
      description: String(description ?? '').replaceAll('\n', '<br />'),
    }),
    ...(kept && { picture: kept }),
  };
}

const fromDataUrl = (picture: string): string => {
  const found = /^data:image\/\w+;base64,(.+)$/s.exec(picture);
  if (!found) throw new Refusal(400, 'invalid_field', '', 'picture is no data URL');
  return found[1]!;
};

function create(caller: Caller, fields: Partial<CommunityRecord>): CommunityRecord {
  const { world, program, userId } = caller;
  const community: CommunityRecord = {
    id: world.nextId(),
    program,
    name: '',
    description: '',
    picture: '',
    type: 'private',
    ownerId: userId,
    hasOldPicture: false,
    numEvents: 0,
    members: new Set([userId]),
    invitations: [],
    ...fields,
  };
  communitiesOf(world).set(community.id, community);
  return community;
}

/** Groups of members with a feed of their own. */
export function registerCommunities({ control, route }: Platform): void {
  route('GET', 'groups/communities', (caller, { query }) => list(caller, query));
  route('GET', 'groups/recommended_communities', (caller) => ({
    recommended_communities: allOf(caller)
      .filter(({ type, members }) => type === 'public' && !members.has(caller.userId))
      .sort((one, other) => other.members.size - one.members.size)
      .slice(0, MOST_RECOMMENDED)
      .map((community) => presentTip(caller, community)),
  }));
  route('GET', 'groups/recent_communities', (caller) => ({
    recent_communities: allOf(caller)
      .sort((one, other) => other.id - one.id)
      .slice(0, MOST_RECENT)
      .map((community) => presentTip(caller, community)),
  }));
  route('GET', 'groups/communities/:id', (caller, { params }) =>
    presentWhole(caller, communityFor(caller, params.id)),
  );

  route('POST', 'groups/communities', (caller, { body }) => {
    if (!body.name) throw new Refusal(400, 'missing_field', 'Give your community a name.');
    const community = create(
      caller,
      readFields(caller, body, (picture) => picture),
    );
    if (community.type === 'public') {
      addPost(caller.world, caller.member, {
        kind: 'add_group',
        about: { type: 'group', id: community.id },
      });
    }
    return presentWhole(caller, community);
  });
  route('PUT', 'groups/communities/:id', (caller, { body, params }) => {
    const community = ownedBy(caller, params.id);
    const fields = readFields(caller, body, fromDataUrl);
    Object.assign(community, fields, fields.picture && { hasOldPicture: false });
    return presentWhole(caller, community);
  });
  route('DELETE', 'groups/1/:id', (caller, { params }) => {
    communitiesOf(caller.world).delete(ownedBy(caller, params.id).id);
    return {};
  });
  route('POST', 'groups/communities/:id/invitations', (caller, { body, params }) => {
    knownOnly(body, 'inviteUserIds', 'inviteUserEmails');
    const community = communityFor(caller, params.id);
    if (!community.members.has(caller.userId)) throw new Refusal(403, 'forbidden');
    const ids = readIds(body.inviteUserIds, 'inviteUserIds');
    invite(caller, community, ids, tellsOfCommunityInvitation);
    return {};
  });

  route('POST', 'memberships/groups/:id', (caller, { params }) => {
    const community = communityFor(caller, params.id);
    const { userId } = caller;
    if (community.members.has(userId)) {
      throw new Refusal(409, 'already_member', 'You already belong to this community.');
    }
    community.members.add(userId);
    community.invitations = community.invitations.filter((one) => one.userId !== userId);
    return presentWhole(caller, community);
  });
  route('DELETE', 'memberships/groups/:id', (caller, { params }) => {
    if (!communityFor(caller, params.id).members.delete(caller.userId))
      throw notFound('membership');
    return {};
  });
  route('GET', 'memberships/groups/:id', (caller, { params, query }) => {
    knownOnly(query, 'start', 'maxCount', 'order');
    const people = openMembers(caller, communityFor(caller, params.id));
    const { rows } = pageOf(
      people.map((member) => ({ id: member.userId, member })),
      query,
    );
    return { groupMembers: rows.map(({ member }) => briefOf(caller.world, member)) };
  });

  // A community for a fresh member: their own, or one that they are invited to.
  control('POST', 'communities', (caller, { body }) => {
    const { isInvited, ...fields } = body as Partial<CommunityRecord> & { isInvited?: boolean };
    const { world, userId } = caller;
    const [, colleague] = world.members;
    const community = create(caller, {
      picture: 'lake',
      ...fields,
      ...(isInvited && { ownerId: colleague!.userId, members: new Set([colleague!.userId]) }),
    });
    if (isInvited) {
      const inviter = { ...caller, member: colleague!, userId: colleague!.userId };
      invite(inviter, community, [userId], tellsOfCommunityInvitation);
    }
    return { id: community.id };
  });
}
