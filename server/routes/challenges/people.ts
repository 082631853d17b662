import { departmentsOf, listPlaces, placesOf } from '../../data/places';
import type { Member, World } from '../../world';
import { portraitOf } from '../pictures';
import { departmentOf, placeOf } from '../session/records';

import type { Book } from './book';
import type { Team } from './records';

/** A person as avatars, rows and team lists show them. */
export function personOf(world: World, member: Member) {
  const { userId, firstName, lastName, preferredName } = member;
  const picture = portraitOf(world, member);
  return {
    id: userId,
    userId,
    firstName,
    lastName,
    preferredName,
    displayName: `${preferredName || firstName} ${lastName}`,
    imageURL: picture,
    imageUrl: picture,
    avatarURL: picture,
    department: departmentOf(member)?.department_name ?? '',
    location: placeOf(world, member, member.locationIds.at(-1))?.location_name ?? '',
  };
}

/** A few people keep out of the lists of those who take part. */
export const isPrivate = (book: Book, userId: number): boolean =>
  book.isSettled(userId) && userId % 41 === 7;

export const membersOf = ({ world }: Book, program: string): Member[] =>
  world.members.filter(
    (member) => !member.registration && world.companyOf(member).subdomain === program,
  );

/** Everybody whom the programme knew from the start. */
export const staffOf = (book: Book, program: string): Member[] =>
  membersOf(book, program).filter(({ userId }) => book.isSettled(userId));

export const idsOf = (members: Member[]): number[] => members.map(({ userId }) => userId);

export function createTeam(
  book: Book,
  name: string,
  members: number[],
  captainId = members[0],
): Team {
  return {
    id: book.nextId(),
    name,
    picture: '',
    captainId: captainId ?? null,
    members: new Set(members),
    former: new Set(),
  };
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
