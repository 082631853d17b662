import { findCategory, findUnit } from '../../data/activities';
import { RECOMMENDED_GOALS } from '../../data/challengeGoals';
import type { Question, Route } from '../../caller';
import { readDay, weekdayOf, WEEKDAYS } from '../../days';
import { knownOnly, readIds, Refusal, requireFields } from '../../http';
import { judge } from '../../shared/moderation';
import { membersOf } from '../../shared/people';
import { keepPicture, pictureNamed } from '../../shared/pictures';
import { addPost } from '../../shared/posts';

import { createRivals, POOLED, tellInvited } from './people';
import { presentChallenge } from './present';
import type { Target } from './records';
import { challengeFor, isStaff, ownedBy, type Viewer } from './viewer';

const KINDS = {
  type: ['goal', 'competition'],
  entity: ['user', 'group', 'company', 'partner', 'department', 'region', 'program'],
  subentity: ['userTeam', 'companyTeam'],
  frequency: ['daily', 'weekly', 'monthly', 'total'],
} as const;
const MAX_NAME = 200;

/** What a new challenge may carry. */
const FIELDS = [
  ...['challenger', 'name', 'instruction', 'description', 'challengeType', 'public', 'published'],
  ...['recommended', 'solo', 'entity', 'subentity', 'challengees', 'type', 'requirement'],
  ...['frequency', 'minTeamMembers', 'maxTeamMembers', 'activityQuantity', 'categoryQuantity'],
  ...['comboPoints', 'start', 'duration', 'picture', 'imageURL', 'iconURL', 'isBonusChallenge'],
  ...['potentialBonusPoints', 'potentialBonusCurrency', 'bonusAutoReward'],
  ...['recommendedGoalsId', 'restartDay'],
];

const invalid = (what: string) => new Refusal(400, 'invalid_field', '', what);

function readKind<K extends keyof typeof KINDS>(
  body: Question['body'],
  name: K,
): (typeof KINDS)[K][number] {
  const value = body[name] as (typeof KINDS)[K][number];
  if (!(KINDS[name] as readonly string[]).includes(value)) {
    throw invalid(`${name}: ${String(value)}`);
  }
  return value;
}

function readNumber(value: unknown, name: string, least = 0): number {
  const number = Number(value ?? 0);
  if (!(number >= least)) throw invalid(`${name}: ${String(value)}`);
  return number;
}

const listOf = (value: unknown) => (value ?? []) as Record<string, unknown>[];

function readTargets(body: Question['body'], least: number): Target[] {
  const units = listOf(body.activityQuantity).map(({ activityUnitId, quantityUnits }) => {
    const unit = findUnit(activityUnitId);
    if (!unit) throw invalid(`activityUnitId: ${String(activityUnitId)}`);
    return { unit, quantity: readNumber(quantityUnits, 'quantityUnits', least) };
  });
  const categories = listOf(body.categoryQuantity).map(({ categoryId, quantityPoints }) => {
    const category = findCategory(categoryId);
    if (!category) throw invalid(`categoryId: ${String(categoryId)}`);
    return { category, quantity: readNumber(quantityPoints, 'quantityPoints', least) };
  });
  const targets = [...units, ...categories];
  if (!targets.length) throw invalid('Neither activityQuantity nor categoryQuantity');
  return targets;
}

/** Goals' dates come without leading zeros. */
const withZeros = (date: unknown) => String(date).replace(/-(\d)(?=-|$)/g, '-0$1');

/** A member's new challenge or goal, as the wizard and the goal screens send it. */
function readChallenge(viewer: Viewer, body: Question['body']) {
  const { world, book, userId, program } = viewer;
  knownOnly(body, ...FIELDS);
  const { name } = requireFields(body, 'name', 'challenger', 'start', 'duration');
  if (name.length > MAX_NAME) throw invalid('name is too long');
  if (String(body.challenger) !== String(userId)) {
    throw new Refusal(403, 'forbidden', '', 'challenger is somebody else');
  }
  const [type, entity] = [readKind(body, 'type'), readKind(body, 'entity')];
  const subentity = body.subentity ? readKind(body, 'subentity') : undefined;
  if ((!['user', 'group'].includes(entity) || subentity === 'companyTeam') && !isStaff(viewer)) {
    throw new Refusal(403, 'forbidden', '', `Members can't create a ${entity} challenge`);
  }
  const chosen = listOf(body.challengees).map(({ id }) => String(id));
  const isPooled = POOLED.includes(entity);
  const teams = isPooled
    ? createRivals(book, entity, program, membersOf(world, program), chosen)
    : [];
  const challenged = entity === 'user' ? readIds(chosen, 'challengees') : [];
  challenged.forEach((id) => world.memberOf(id));
  judge([name, body.instruction, body.description].join(' '), body.picture);
  const start = readDay(withZeros(body.start), 'start');
  const days = readNumber(body.duration, 'duration', 1);
  const weekday = WEEKDAYS.indexOf(String(body.restartDay).toLowerCase());
  const recommended = RECOMMENDED_GOALS.find(({ id }) => id === Number(body.recommendedGoalsId));
  return {
    program,
    name,
    instruction: String(body.instruction ?? ''),
    description: String(body.description ?? ''),
    // A recommended goal's picture goes with it, by its address.
    picture: keepPicture(world, body.picture) ?? pictureNamed(body.imageURL),
    type,
    entity,
    subentity,
    isSolo: Number(body.solo) === 1,
    isPublic: Number(body.public) === 1,
    creatorId: userId,
    start,
    // A goal that starts anew has a shorter first week.
    end: start + (weekday < 0 ? days - 1 : (weekday - weekdayOf(start) + 6) % 7),
    frequency: readKind(body, 'frequency'),
    targets: readTargets(body, type === 'goal' ? 0.01 : 0),
    bonusPoints: readNumber(body.potentialBonusPoints, 'potentialBonusPoints'),
    bonusCurrency: readNumber(body.potentialBonusCurrency, 'potentialBonusCurrency'),
    isAutoReward: Number(body.bonusAutoReward) === 1,
    minTeamMembers: Number(body.minTeamMembers) || undefined,
    maxTeamMembers: Number(body.maxTeamMembers) || undefined,
    recommendedGoalsId: recommended?.id,
    restart: weekday < 0 ? undefined : { weekday, index: 1 },
    smartMode: recommended?.isRestarting || undefined,
    // Whoever makes a team challenge joins it with a team of their own.
    people: new Set(
      isPooled ? teams.flatMap(({ members }) => [...members]) : entity === 'group' ? [] : [userId],
    ),
    teams,
    invitations: challenged
      .filter((id) => id !== userId)
      .map((id) => ({ id: world.nextId(), userId: id, byUserId: userId })),
  };
}

export function registerChanges(route: Route<Viewer>): void {
  route('POST', 'challenges', (viewer, { body }) => {
    const { world, book, member } = viewer;
    const challenge = book.add(readChallenge(viewer, body));
    const { id, isPublic } = challenge;
    tellInvited(book, challenge);
    if (isPublic)
      addPost(world, member, { kind: 'add_challenge', about: { type: 'challenge', id } });
    return presentChallenge(viewer, challenge);
  });
  route('PUT', 'challenges/:id', (viewer, { body, params }) => {
    const challenge = ownedBy(viewer, params.id);
    knownOnly(body, 'challengeId', 'picture');
    if (String(body.challengeId) !== params.id) throw invalid('challengeId is another one');
    judge('', body.picture);
    // Without a new picture it keeps its own.
    challenge.picture = keepPicture(viewer.world, body.picture) ?? challenge.picture;
    return presentChallenge(viewer, challenge);
  });
  route('DELETE', 'challenges/:id', (viewer, { params }) => {
    const { id, restart } = ownedBy(viewer, params.id);
    viewer.book.challenges.delete(id);
    for (let past = restart?.previous; past; past = past.restart?.previous) {
      viewer.book.challenges.delete(past.id);
    }
    return {};
  });
  route('PUT', 'challenges/:id/entities', (viewer, { body, params }) => {
    const challenge = challengeFor(viewer, params.id);
    knownOnly(body, 'dismissed', 'hide');
    if (![1, undefined].includes(body.dismissed as 1) || ![1, undefined].includes(body.hide as 1)) {
      throw invalid('Only 1 is understood');
    }
    if (body.dismissed) challenge.dismissedBy.add(viewer.userId);
    if (body.hide) challenge.hiddenBy.add(viewer.userId);
    return presentChallenge(viewer, challenge);
  });
}
