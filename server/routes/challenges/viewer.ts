import type { Caller } from '../../caller';
import { Refusal } from '../../http';
import type { World } from '../../world';

import { Book } from './book';
import { isStranger } from './people';
import { openProgram } from './plans';
import { renewGoals } from './progress';
import type { ChallengeRecord } from './records';

/** Who asks, with the book of challenges in which their days are written up to now. */
export interface Viewer extends Caller {
  book: Book;
}

const PROGRAMS = 'challengePrograms';

export const bookOf = (world: World): Book =>
  world.store('challenges', () => {
    const isSettled = (userId: number) => userId <= world.lastDemoId || isStranger(userId);
    return new Book(world, isSettled, new Set([world.members[0]!.userId]));
  });

export function viewerOf(caller: Caller): Viewer {
  const { world, userId, program, today } = caller;
  const book = bookOf(world);
  const programs = world.store(PROGRAMS, () => new Set<string>());
  if (!programs.has(program)) {
    programs.add(program);
    openProgram(book, program, today);
  }
  book.diaryOf(userId, today);
  renewGoals(book, userId, today);
  return { ...caller, book };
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
  if (!challenge)
    throw new Refusal(404, 'resource_not_found', 'This challenge is no longer there.');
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
