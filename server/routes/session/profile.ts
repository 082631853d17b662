import { notFound, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import type { Member, World } from '../../world';

import { departmentOf, placeOf, profile, userLocations } from './records';
import { sendVerificationMail } from './registration';

const STEPS = ['', 'register', 'location', 'disclaimer', 'verify'];
const NAMES = ['firstName', 'lastName', 'preferredName'];

type Change = (
  world: World,
  member: Member,
  value: unknown,
  fields: Record<string, unknown>,
) => void;

const setPassword: Change = (_world, member, value, { oldPassword }) => {
  if (oldPassword !== member.password) {
    throw new Refusal(400, 'invalid_reference', 'Incorrect password. Please try again.');
  }
  if (String(value).length < 8) {
    throw new Refusal(400, 'new_password_missing', 'Choose at least 8 characters.');
  }
  member.password = String(value);
};

const setDepartment: Change = (_world, member, value) => {
  member.departmentId = Number(value);
  if (!departmentOf(member)) throw notFound('department');
};

/** What a member may change of their record; anything else is refused, so that a slip shows. */
const CHANGES: Record<string, Change> = {
  ...Object.fromEntries(
    NAMES.map((name): [string, Change] => [
      name,
      (_world, member, value) => {
        if (!value && name !== 'preferredName') throw new Refusal(400, name, 'Required');
        member[name] = value;
      },
    ]),
  ),
  language(world, member, value) {
    if (!(String(value) in world.companyOf(member).supportedLanguages)) {
      throw new Refusal(400, 'invalid_parameter_value', '', 'language');
    }
    member.language = String(value);
  },
  currentRegistrationStep(_world, member, value) {
    if (!STEPS.includes(String(value)))
      throw new Refusal(400, 'invalid_parameter_value', '', 'step');
    member.registration = String(value);
  },
  sendVerificationEmail: (world, member) => sendVerificationMail(world, member),
  password: setPassword,
  oldPassword: () => {},
  department_id: setDepartment,
  department_name: () => {},
  location_id: () => {},
  location_name: () => {},
};

/** The member's own record, where they work, and what else the platform keeps of them by name. */
export function registerProfile({ api, world }: Platform): void {
  api('GET', 'users', ({ member }) => profile(world, member));
  api('PUT', 'users', ({ body, member }) => {
    const fields = (body ?? {}) as Record<string, unknown>;
    for (const [name, value] of Object.entries(fields)) {
      const change = Object.hasOwn(CHANGES, name) ? CHANGES[name] : undefined;
      if (!change) throw new Refusal(400, 'unknown_field', '', `users has no field "${name}"`);
      change(world, member, value, fields);
    }
    return profile(world, member);
  });
  api('DELETE', 'users', ({ member }) => {
    world.removeMember(member);
    return {};
  });

  api('GET', 'users/locations', ({ member }) => userLocations(world, member));
  api('POST', 'users/locations', ({ body, member }) => {
    const locationId = Number(requireFields(body, 'location_id').location_id);
    if (!placeOf(world, member, locationId)) throw notFound('location');
    if (!member.locationIds.includes(locationId)) member.locationIds.unshift(locationId);
    return {};
  });
  api('PUT', 'users/locations', ({ body, member }) => {
    const locationId = Number(requireFields(body, 'location_id').location_id);
    if (!member.locationIds.includes(locationId)) throw notFound('location of the member');
    member.locationIds = [...member.locationIds.filter((id) => id !== locationId), locationId];
    return userLocations(world, member);
  });

  const properties = world.store('userProperties', () => new Map<string, string>());
  const keyOf = (member: Member, record: unknown) => {
    const { user_id, property_name } = requireFields(record, 'user_id', 'property_name');
    if (String(user_id) !== String(member.userId)) throw new Refusal(403, 'forbidden', '', 'user');
    return `${user_id}/${property_name}`;
  };
  api('GET', 'users/user_properties', ({ member, query }) => {
    const value = properties.get(keyOf(member, query));
    return value === undefined ? [] : [{ value }];
  });
  api('PUT', 'users/user_properties', ({ body, member }) => {
    const { value } = requireFields(body, 'value');
    properties.set(keyOf(member, body), [true, 1, '1'].includes(value) ? '1' : '0');
    return { status: 'success' };
  });
}
