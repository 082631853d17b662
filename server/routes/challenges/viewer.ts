import type { FastifyRequest } from 'fastify';

import { languageOf, type Language } from '../../data/activities';
import { todayIn, zoneOf, type Day } from '../../days';
import { notFound, Refusal } from '../../http';
import type { Member, World } from '../../world';

import { Book } from './book';
import { isStranger } from './people';
import { openProgram } from './plans';
import { renewGoals } from './progress';
import type { ChallengeRecord } from './records';

/** Who asks, and when and how they want the answer. */
export interface Viewer {
  book: Book;
  member: Member;
  userId: number;
  program: string;
  language: Language;
  zone: string;
  today: Day;
}

const PROGRAMS = 'challengePrograms';

export const bookOf = (world: World): Book =>
  world.store('challenges', () => {
    const isSettled = (userId: number) => userId <= world.lastDemoId || isStranger(userId);
    return new Book(world, isSettled, new Set([world.members[0]!.userId]));
  });

export function viewerOf(
  world: World,
  member: Member,
  request: Pick<FastifyRequest, 'headers'>,
): Viewer {
  const zone = zoneOf(request);
  const today = todayIn(zone);
  const book = bookOf(world);
  const program = world.companyOf(member).subdomain;
  const programs = world.store(PROGRAMS, () => new Set<string>());
  if (!programs.has(program)) {
    programs.add(program);
    openProgram(book, program, today);
  }
  const { userId } = member;
  book.diaryOf(userId, today);
  renewGoals(book, userId, today);
  const language = languageOf(request.headers['accept-language']);
  return { book, member, userId, program, language, zone, today };
}

export const isInvited = ({ invitations }: ChallengeRecord, userId: number): boolean =>
  invitations.some((invitation) => invitation.userId === userId);

export const canSee = (challenge: ChallengeRecord, { program, userId }: Viewer): boolean =>
  challenge.people.has(userId) ||
  challenge.creatorId === userId ||
  isInvited(challenge, userId) ||
  (challenge.isPublic && challenge.program === program);

/** The challenge that a path names; those of others are refused. */
export function challengeFor(viewer: Viewer, id: unknown): ChallengeRecord {
  const challenge = viewer.book.challenges.get(Number(id));
  if (!challenge) throw notFound('challenge');
  if (!canSee(challenge, viewer)) throw new Refusal(403, 'forbidden', '', 'challenge');
  return challenge;
}

const STAFF = ['moderator', 'admin', 'partner-admin', 'developer'];
export const isStaff = ({ member }: Viewer): boolean => STAFF.includes(member.role);

/** Refuses whoever did not make the challenge, except the programme's staff. */
export function ownedBy(viewer: Viewer, id: unknown): ChallengeRecord {
  const challenge = challengeFor(viewer, id);
  if (challenge.creatorId !== viewer.userId && !isStaff(viewer)) {
    throw new Refusal(403, 'forbidden', '', 'Only who made it may change it');
  }
  return challenge;
}
