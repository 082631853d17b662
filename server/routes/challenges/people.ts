import { departmentsOf, listPlaces, placesOf } from '../../data/places';
import { tellsOfChallengeInvitation } from '../../shared/notices';
import { notify } from '../../shared/notifications';
import { membersOf, personOf } from '../../shared/people';
import type { Member } from '../../world';

import type { Book } from './book';
import type { ChallengeRecord, Team } from './records';

/** Everybody whom the programme knew from the start. */
export const staffOf = (book: Book, program: string): Member[] =>
  membersOf(book.world, program).filter(({ userId }) => book.isSettled(userId));

export const idsOf = (members: Member[]): number[] => members.map(({ userId }) => userId);

export function createTeam(
  book: Book,
  name: string,
  members: number[],
  captainId = members[0],
): Team {
  return {
    id: book.world.nextId(),
    name,
    picture: '',
    captainId: captainId ?? null,
    members: new Set(members),
    former: new Set(),
  };
}

/** Tells people that a colleague wants them in a challenge, or in their team. */
export function tellInvited(
  { world }: Book,
  challenge: ChallengeRecord,
  invited = challenge.invitations,
): void {
  for (const { userId, byUserId, teamId } of invited) {
    const from = world.memberOf(byUserId);
    const notice = tellsOfChallengeInvitation(from, personOf(world, from).displayName, challenge);
    notify(world, world.memberOf(userId), { ...notice, ...(teamId && { type: 'group_invite' }) });
  }
}

/** Numbers of people whose company has no members here. */
const STRANGERS = 1000000;
const RIVAL_SIZE = 40;
const RIVALS = ['Harbour & Pine', 'Solstice Energy', 'Aurora Labs', 'Birchwood Health'];
/** Takes part for the company that everybody works at. */
export const isStranger = (userId: number): boolean => userId >= STRANGERS;

export const POOLED = ['department', 'region', 'partner'];

/** Departments, regions or companies with all their people; only those of the given ids, if any. */
export function createRivals(
  book: Book,
  entity: string,
  program: string,
  people: Member[],
  ids?: string[],
): Team[] {
  const company = book.world.findProgram(program)!;
  const isWanted = (id: number) => !ids?.length || ids.includes(String(id));
  const teamOfThose = (name: string, isIn: (member: Member) => boolean) =>
    createTeam(book, name, idsOf(people.filter(isIn)));
  if (entity === 'department') {
    return departmentsOf(company.companyId ?? 0)
      .filter((department) => isWanted(department.department_id))
      .map(({ department_id: id, department_name: name }) =>
        teamOfThose(name, ({ departmentId }) => departmentId === id),
      );
  }
  if (entity === 'region') {
    const places = listPlaces(placesOf(company));
    return [...new Set(places.map(({ region }) => region))]
      .filter((_, index) => isWanted(index + 1))
      .map((name) => {
        const there = places.filter(({ region }) => region === name);
        return teamOfThose(name, ({ locationIds }) =>
          there.some((place) => place.location_id === locationIds.at(-1)),
        );
      });
  }
  const strangers = (index: number) =>
    Array.from({ length: RIVAL_SIZE }, (_, place) => STRANGERS + index * RIVAL_SIZE + place);
  return [
    teamOfThose(company.programName, () => true),
    ...RIVALS.filter((name) => name !== company.programName).map((name, index) =>
      createTeam(book, name, strangers(index)),
    ),
  ];
}
