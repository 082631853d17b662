import type { Question, Route } from '../../caller';
import { knownOnly, notFound, readIds, Refusal } from '../../http';
import { tellsOfTeam } from '../../shared/notices';
import { notify } from '../../shared/notifications';
import { pageOf } from '../../shared/paging';
import { byFirstName, membersOf, personOf } from '../../shared/people';
import { keepPicture, pictureOf } from '../../shared/pictures';

import { createRivals, createTeam, idsOf, isStranger, tellInvited } from './people';
import { openPeople, presentTeam } from './present';
import { isCompleted, isEnded, teamOf, type ChallengeRecord, type Team } from './records';
import { isOfTeams, scoreOf, standingsOf } from './standings';
import { challengeFor, isStaff, type Viewer } from './viewer';

const isStarted = ({ start }: ChallengeRecord, { today }: Viewer) => start <= today;

function teamNamed({ teams }: ChallengeRecord, id: unknown): Team {
  const team = teams.find((one) => one.id === Number(id));
  if (!team) throw notFound('team');
  return team;
}

/** Departments and regions take everybody who belongs to them. */
const ROOM = 1000;

/** The department or the region of the member. */
function ownRival({ book, member, program }: Viewer, { entity, teams }: ChallengeRecord) {
  const own = createRivals(book, entity, program, [member]).find(({ members }) => members.size);
  return teams.find(({ name }) => name === own?.name);
}

/** A team in the lists of those who take part. */
function presentEntry(viewer: Viewer, challenge: ChallengeRecord, team: Team) {
  const { world, book, userId, today } = viewer;
  const inviter = challenge.invitations.find(
    (invitation) => invitation.userId === userId && invitation.teamId === team.id,
  );
  const person = inviter && personOf(world, world.memberOf(inviter.byUserId));
  const standing = isStarted(challenge, viewer)
    ? standingsOf(book, challenge, today).find(({ id }) => id === team.id)
    : undefined;
  return {
    ...presentTeam(book, team),
    groupInfo: {
      maxTeamMembers: String(challenge.maxTeamMembers ?? ROOM),
      rank: standing?.rank ?? 0,
      invitedBy: person
        ? { fullname: person.displayName, profile_image_url: person.imageURL }
        : false,
    },
  };
}

function page<T extends object>(list: T[], query: Question['query']): T[] {
  const { order = 'firstname-asc' } = query;
  if (order !== 'firstname-asc') throw new Refusal(400, 'invalid_parameter', '', `order: ${order}`);
  return pageOf(list, query).rows;
}

const byName = (one: { name: string }, other: { name: string }) =>
  one.name.localeCompare(other.name);

/** Tells the others of a team who has come or gone; departments and the like are no such teams. */
function tellTeam(
  { world, member }: Viewer,
  change: 'join' | 'leave',
  challenge: ChallengeRecord,
  team?: Team,
): void {
  if (!team || challenge.entity !== 'group') return;
  const { displayName } = personOf(world, member);
  const notice = tellsOfTeam(change, member, displayName, challenge, team);
  for (const userId of team.members) {
    if (userId !== member.userId) notify(world, { userId }, notice);
  }
}

/**
 * Takes somebody out; who leaves a team after the start stays in its list of former members. A team that members
 * have made goes with the last of them.
 */
function remove(challenge: ChallengeRecord, userId: number, viewer: Viewer): void {
  const team = teamOf(challenge, userId);
  team?.members.delete(userId);
  if (team && isStarted(challenge, viewer)) team.former.add(userId);
  if (challenge.entity === 'group' && !team?.members.size) {
    challenge.teams = challenge.teams.filter((one) => one !== team);
  }
  challenge.people.delete(userId);
  challenge.results.clear();
}

function join(viewer: Viewer, challenge: ChallengeRecord, team?: Team): void {
  const { userId, today } = viewer;
  if (isEnded(challenge, today)) {
    throw new Refusal(400, 'challenge_ended', 'This challenge has ended.');
  }
  if (challenge.people.has(userId)) {
    throw new Refusal(409, 'already_member', 'You already take part in this challenge.');
  }
  if (team && challenge.maxTeamMembers && team.members.size >= challenge.maxTeamMembers) {
    throw new Refusal(400, 'team_full', 'This team is full. Choose another one.');
  }
  team?.members.add(userId);
  team?.former.delete(userId);
  challenge.people.add(userId);
  challenge.invitations = challenge.invitations.filter((one) => one.userId !== userId);
  challenge.results.clear();
  tellTeam(viewer, 'join', challenge, team);
}

/** Only people of the same programme can be invited. */
function readInvited({ world, program, userId }: Viewer, value: unknown, name: string): number[] {
  const known = idsOf(membersOf(world, program));
  const ids = readIds(value, name).filter((id) => id !== userId);
  if (ids.some((id) => !known.includes(id))) throw notFound('user');
  return ids;
}

function invite(viewer: Viewer, challenge: ChallengeRecord, ids: number[], teamId?: number): void {
  const { world, book, userId: byUserId } = viewer;
  const invited = ids
    .filter((userId) => !challenge.people.has(userId))
    .map((userId) => ({ id: world.nextId(), userId, byUserId, teamId }));
  challenge.invitations.push(...invited);
  tellInvited(book, challenge, invited);
}

function readTeamName({ name }: Question['body']): string {
  if (typeof name !== 'string' || !name.trim()) {
    throw new Refusal(400, 'missing_field', 'Give your team a name.', 'missing field: name');
  }
  return name.trim();
}

function registerTeams(route: Route<Viewer>): void {
  route('GET', 'challenges/:id/entities/:teamId/users', (viewer, { params }) => {
    const { world, book, today } = viewer;
    const challenge = challengeFor(viewer, params.id);
    const team = teamNamed(challenge, params.teamId);
    const present = (userId: number, deleted: 0 | 1) => ({
      ...personOf(world, world.memberOf(userId)),
      id: String(userId),
      score: Math.round(scoreOf(book, challenge, userId, today)),
      deleted,
    });
    return {
      entityName: team.name,
      entityImageUrl: pictureOf(world, team.picture),
      creatorId: String(team.captainId ?? ''),
      challengers: [
        ...[...team.members].filter((id) => !isStranger(id)).map((id) => present(id, 0)),
        ...[...team.former].map((id) => present(id, 1)),
      ].sort((one, other) => other.score - one.score),
    };
  });
  route('GET', 'challenges/teams/accepts/:teamId', ({ book, program }, { params }) => {
    const found = [...book.challenges.values()].find(
      (challenge) =>
        challenge.program === program &&
        challenge.teams.some(({ id }) => String(id) === params.teamId),
    );
    if (!found) throw notFound('team');
    return { id: found.id };
  });
  route('POST', 'challenges/:id/teams', (viewer, { body, params }) => {
    knownOnly(body, 'name', 'inviteUserIds', 'picture');
    const challenge = challengeFor(viewer, params.id);
    if (challenge.entity !== 'group') throw new Refusal(400, 'no_team_challenge');
    const { world, book, userId } = viewer;
    const team = createTeam(book, readTeamName(body), [], userId);
    const invited = readInvited(viewer, body.inviteUserIds, 'inviteUserIds');
    team.picture = keepPicture(world, body.picture) ?? '';
    join(viewer, challenge, team);
    challenge.teams.push(team);
    invite(viewer, challenge, invited, team.id);
    return { id: team.id };
  });
  route('PUT', 'challenges/:id/teams/:teamId', (viewer, { body, params }) => {
    knownOnly(body, 'name', 'inviteUserIds', 'removeUserIds', 'picture');
    const { world, userId } = viewer;
    const challenge = challengeFor(viewer, params.id);
    const team = teamNamed(challenge, params.teamId);
    if (!team.members.has(userId) && !isStaff(viewer)) {
      throw new Refusal(403, 'forbidden', '', 'Only members of the team may change it');
    }
    const name = readTeamName(body);
    const invited = readInvited(viewer, body.inviteUserIds, 'inviteUserIds');
    const removed = readIds(body.removeUserIds, 'removeUserIds');
    if (removed.some((id) => !team.members.has(id))) throw notFound('member of the team');
    removed.forEach((id) => remove(challenge, id, viewer));
    invite(viewer, challenge, invited, team.id);
    team.name = name;
    // A picture that isn't sent stays.
    if (body.picture !== undefined) team.picture = keepPicture(world, body.picture) ?? '';
    return { id: team.id };
  });
}

function registerInvitations(route: Route<Viewer>): void {
  route('DELETE', 'challenges/:id/invitations', ({ book, userId }, { params }) => {
    for (const challenge of book.challenges.values()) {
      const found = challenge.invitations.find(
        (one) => String(one.id) === params.id && one.userId === userId,
      );
      if (found) {
        challenge.invitations.splice(challenge.invitations.indexOf(found), 1);
        return {};
      }
    }
    throw notFound('invitation');
  });
  route('POST', 'challenges/:id/invitations', (viewer, { body, params }) => {
    knownOnly(body, 'inviteUserIds', 'inviteUserEmails');
    const challenge = challengeFor(viewer, params.id);
    invite(viewer, challenge, readInvited(viewer, body.inviteUserIds, 'inviteUserIds'));
    return {};
  });
  route('POST', 'challenges/teams/:teamId/invites', (viewer, { body, params }) => {
    knownOnly(body, 'inviteUserIds', 'inviteUserEmails');
    const { book, userId } = viewer;
    const challenge = [...book.challenges.values()].find(
      (one) => String(teamOf(one, userId)?.id) === params.teamId,
    );
    if (!challenge) throw notFound('team');
    const ids = readInvited(viewer, body.inviteUserIds, 'inviteUserIds');
    invite(viewer, challenge, ids, Number(params.teamId));
    return {};
  });
}

/** Taking part: joining, leaving, teams and invitations. */
export function registerMemberships(route: Route<Viewer>): void {
  route('POST', 'memberships/challenges/:id', (viewer, { body, params }) => {
    knownOnly(body, 'representedEntityId');
    const challenge = challengeFor(viewer, params.id);
    const entityId = Number(body.representedEntityId);
    if (entityId === viewer.userId && challenge.entity !== 'group') {
      const [company] = challenge.teams;
      const isOfCompanies = challenge.entity === 'partner';
      join(viewer, challenge, isOfCompanies ? company : ownRival(viewer, challenge));
      return {};
    }
    if (!isOfTeams(challenge) || challenge.entity === 'partner') {
      throw new Refusal(403, 'forbidden', '', 'representedEntityId is somebody else');
    }
    join(viewer, challenge, teamNamed(challenge, entityId));
    return {};
  });
  route('DELETE', 'memberships/challenges/:id', (viewer, { params }) => {
    const challenge = challengeFor(viewer, params.id);
    if (!challenge.people.has(viewer.userId)) throw notFound('membership');
    if (isCompleted(challenge, viewer.today)) throw new Refusal(400, 'challenge_ended');
    const team = teamOf(challenge, viewer.userId);
    remove(challenge, viewer.userId, viewer);
    tellTeam(viewer, 'leave', challenge, team);
    return {};
  });
  route('GET', 'memberships/challenge_set/:id', (viewer, { params, query }) => {
    knownOnly(query, 'order', 'start', 'maxCount', 'search');
    const challenge = challengeFor(viewer, params.id);
    const wanted = (query.search ?? '').trim().toLowerCase();
    const teams = challenge.entity === 'partner' ? [] : challenge.teams;
    return page(
      teams.filter(({ name }) => name.toLowerCase().includes(wanted)).sort(byName),
      query,
    ).map((team) => presentEntry(viewer, challenge, team));
  });
  route('GET', 'memberships/challenges/:id', (viewer, { params, query }) => {
    knownOnly(query, 'order', 'start', 'maxCount');
    const { world, book, userId, today } = viewer;
    const challenge = challengeFor(viewer, params.id);
    const people = openPeople(book, challenge.people, userId)
      .map((id) => world.memberOf(id))
      .sort(byFirstName);
    return page(people, query).map((member) => ({
      ...personOf(world, member),
      challengeScore: Math.round(scoreOf(book, challenge, member.userId, today)),
      challengeResultType: challenge.goal ? '%' : 'pts',
    }));
  });
  registerTeams(route);
  registerInvitations(route);
}
