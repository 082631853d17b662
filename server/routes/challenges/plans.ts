import { CATEGORIES, unitNamed } from '../../data/activities';
import {
  PERSONAL_GOALS,
  PROGRAMME_CHALLENGES,
  type ChallengePlan,
  type Count,
} from '../../data/challenges';
import { MEMBER_CHALLENGES } from '../../data/memberChallenges';
import { mondayOf, type Day } from '../../days';
import { Refusal } from '../../http';
import type { Member } from '../../world';

import type { Book } from './book';
import { chance } from './habits';
import { createRivals, createTeam, idsOf, POOLED, staffOf, tellInvited } from './people';
import type { ChallengeRecord, Target } from './records';

const DEFAULT_DAYS = 28;

function targetOf(count: Count): Target {
  const { quantity = 0 } = count;
  if ('activity' in count) return { unit: unitNamed(count.activity, count.unit), quantity };
  const category = CATEGORIES.find(({ slug }) => slug === count.category);
  if (!category) throw new Refusal(400, 'invalid_category', '', `category: ${count.category}`);
  return { category, quantity };
}

/** Makes what a plan says, with the member in the place that it gives them. */
export function follow(
  book: Book,
  program: string,
  plan: ChallengePlan,
  member: Member | undefined,
  today: Day,
): ChallengeRecord {
  const {
    counts,
    start: ahead = 0,
    days = DEFAULT_DAYS,
    teams = [],
    members = [],
    share = 0,
    invitedBy = 0,
    isAdmin,
    isCreator,
    isMember = true,
    isDismissed,
    isHidden,
    isRestarting,
    tracked = [],
    weeks,
    isTeamOpen,
    ...fields
  } = plan;
  const id = member?.userId;
  const own = id !== undefined && isMember ? [id] : [];
  const staff = staffOf(book, program);
  const colleagues = plan.isSolo ? [] : idsOf(staff).filter((userId) => userId !== id);
  const isPooled = POOLED.includes(plan.entity ?? '');

  const free = [...colleagues];
  const groups = isPooled
    ? createRivals(book, plan.entity!, program, staff)
    : teams.map((team) => {
        const people = [...free.splice(0, team.size ?? 0), ...(team.members ?? [])];
        return createTeam(book, team.name, [...people, ...(team.hasMember ? own : [])]);
      });
  if (!isMember) groups.forEach((group) => group.members.delete(id!));
  const people = new Set([
    ...(groups.length ? [] : own),
    ...members,
    ...colleagues.filter((userId) => chance(userId, days, ahead) * 100 < share),
    ...groups.flatMap((group) => [...group.members]),
    ...colleagues.slice(0, Math.max(0, tracked.length - 1)),
  ]);
  const others = [...people].filter((userId) => userId !== id);
  const inviters = colleagues.filter((userId) => people.has(userId)).slice(0, invitedBy);

  const first = today + ahead;
  // What began earlier began on the day on which it starts anew.
  const start = isRestarting && ahead < 0 ? mondayOf(first) : first;
  const challenge = book.add({
    ...fields,
    program,
    start,
    end: isRestarting ? mondayOf(start) + 6 : start + days - 1,
    targets: counts.map(targetOf),
    adminId: isAdmin ? book.world.nextId() : null,
    creatorId: (isCreator || plan.isSolo ? id : isAdmin ? null : others[0]) ?? null,
    restart: isRestarting ? { weekday: 0, index: 1, last: weeks } : undefined,
    people,
    teams: groups,
    invitations: inviters.map((byUserId) => ({
      id: book.world.nextId(),
      userId: id!,
      byUserId,
      teamId: isTeamOpen ? undefined : groups.find((group) => group.members.has(byUserId))?.id,
    })),
    dismissedBy: new Set(isDismissed ? own : []),
    hiddenBy: new Set(isHidden && id ? [id] : []),
  });
  tellInvited(book, challenge);
  const { unit } = challenge.targets[0]!;
  [...own, ...colleagues].slice(0, tracked.length).forEach((userId, place) => {
    book.diaryOf(userId, today);
    book.track(userId, { unit: unit!, quantity: tracked[place]!, day: start, trackedOn: start });
  });
  return challenge;
}

/** The challenges that a programme begins with, and the goals of its first member. */
export function openProgram(book: Book, program: string, today: Day): void {
  const [first] = staffOf(book, program);
  for (const plan of [...PROGRAMME_CHALLENGES, ...MEMBER_CHALLENGES]) {
    follow(book, program, plan, first, today);
  }
  if (first) for (const plan of PERSONAL_GOALS) follow(book, program, plan, first, today);
}
