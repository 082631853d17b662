import { samlAddressOf } from '../../data/companies';
import { departmentsOf, listPlaces, placesOf, type FullPlace } from '../../data/places';
import { Refusal } from '../../http';
import type { LinkedAccount, Member, World } from '../../world';

/** What a sign-in answers: who the member is, and their session. */
export function loginInfo(world: World, member: Member) {
  const { companyId, partnerId, programName, subdomain } = world.companyOf(member);
  return {
    companyId,
    partnerId,
    programName: subdomain,
    fullProgramName: programName,
    subdomain,
    registration: member.registration,
    isLocationSet: member.locationIds.length > 0,
    isVerified: member.isVerified,
    role: member.role,
    ...world.startSession(member),
  };
}

export function placeOf(world: World, member: Member, locationId?: number): FullPlace | undefined {
  const places = listPlaces(placesOf(world.companyOf(member)));
  return places.find(({ location_id }) => location_id === locationId);
}

export function departmentOf({ companyId, departmentId }: Member) {
  const departments = companyId ? departmentsOf(companyId) : [];
  return departments.find(({ department_id }) => department_id === departmentId);
}

/** Names without ids of their own get one that stays the same. */
const named = (name?: string) =>
  name ? { id: [...name].reduce((sum, sign) => sum + sign.charCodeAt(0), 0), name } : null;

/** The address that the member's own records show: some sign in by a number, and have none. */
export const addressOf = ({ email, hasNoEmail }: Member): string => (hasNoEmail ? '' : email);

/** The member's whole profile. */
export function profile(world: World, member: Member) {
  const { companyId, partnerId, programName, configurations } = world.companyOf(member);
  const place = placeOf(world, member, member.locationIds.at(-1));
  const department = departmentOf(member);
  const isFromHr = configurations.isHRISEnabled === true && configurations.intakeType === 'email';
  return {
    userId: member.userId,
    email: addressOf(member),
    isVerified: member.isVerified,
    language: member.language,
    firstName: member.firstName,
    originalFirstName: member.firstName,
    lastName: member.lastName,
    preferredName: member.preferredName,
    partnerId,
    country: place?.country ?? '',
    region: named(place?.region),
    city: named(place?.city),
    location: place ? { id: place.location_id, name: place.location_name } : null,
    department: department
      ? { id: department.department_id, name: department.department_name }
      : null,
    company: companyId ? { id: companyId, name: programName } : null,
    readOnly: isFromHr ? ['lastName'] : [],
  };
}

/** Everywhere that the member has chosen to work. */
export const userLocations = (world: World, member: Member) =>
  member.locationIds.map((locationId, index) => {
    const current = index === member.locationIds.length - 1;
    return {
      ...placeOf(world, member, locationId)!,
      current,
      ...(current && departmentOf(member)),
    };
  });

/** Whom a sign-on service's token speaks of; previews and the platform's own pages make such tokens. */
export function identityOf(type: string, token: string): LinkedAccount {
  const found = /preview:([^:"]+):([^"\s]+)/.exec(token);
  if (!found || found[1] !== type) {
    throw new Refusal(400, 'invalid_token', {
      en: `${type} does not know this sign-in.`,
      fr: `${type} ne reconnaît pas cette connexion.`,
    });
  }
  return { type, email: found[2]!.toLowerCase() };
}

export const tokenOf = ({ type, email }: LinkedAccount): string => `preview:${type}:${email}`;

export function findLinked(world: World, { type, email }: LinkedAccount): Member | undefined {
  const linked = world.members.find(({ accounts }) =>
    accounts.some((account) => account.type === type && account.email === email),
  );
  if (linked || type !== 'qmzk') return linked;
  // The virtual care knows the members of its own programme by their addresses.
  const member = world.findMember(email);
  const isOwn = member && world.companyOf(member).configurations.isQMZKSSOEnabled;
  return isOwn ? member : undefined;
}

/** What an e-mail address means to the platform, account or not. */
export function registrationOf(world: World, email: string) {
  const member = world.findMember(email);
  const invited = world.invited.find((one) => one.email === email.trim().toLowerCase());
  if (!member && !invited) return { registerStatus: 0, subdomain: '' };
  const program = world.companyOf(member ?? { companyId: invited!.companyId, partnerId: null });
  return world.present({
    registerStatus: member ? 1 : 0,
    subdomain: program.subdomain,
    ssoLoginUrl: samlAddressOf(program),
    configurations: program.configurations,
  });
}

interface CorporateLink {
  userId: number;
  email: string;
  employeeId: string;
}

/** Work accounts that members have asked to link and not confirmed yet, by the proof in their mail. */
export const openLinks = (world: World) =>
  world.store('corporateLinks', () => new Map<string, CorporateLink>());

/** Whether the member has confirmed every address that they have been asked to. */
export const isConfirmed = (world: World, { userId, isVerified }: Member): boolean =>
  isVerified && ![...openLinks(world).values()].some((link) => link.userId === userId);
