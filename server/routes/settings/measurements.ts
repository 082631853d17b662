import type { Caller } from '../../caller';
import { say } from '../../data/activities';
import { BIOMETRIC_ROWS, SCREENING } from '../../data/biometrics';
import { dayIn, dayText } from '../../days';
import { knownOnly, notFound, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { personalOf } from '../../shared/personal';
import { keepPicture } from '../../shared/pictures';
import type { Member } from '../../world';
import { currentUser } from '../core';

const PERSONAL = ['gender', 'dateOfBirth', 'heightInches', 'weightLbs'] as const;
const UNITS = ['userPreferredHeightUnit', 'userPreferredWeightUnit', 'waistInches'] as const;

const isNumberOrNone = (value: unknown) => value === null || Number.isFinite(value);
const CHECKS: Record<string, (value: unknown) => boolean> = {
  gender: (value) => [null, 'm', 'f', 'o', '-'].includes(value as string | null),
  dateOfBirth: (value) => value === null || !Number.isNaN(Date.parse(String(value))),
  heightInches: isNumberOrNone,
  weightLbs: isNumberOrNone,
  userPreferredHeightUnit: (value) => ['inches', 'in', 'cm'].includes(String(value)),
  userPreferredWeightUnit: (value) => ['lbs', 'kg'].includes(String(value)),
  waistInches: isNumberOrNone,
};

/** Of a birth the day is kept; clients may send a moment of it. */
function toKept(body: Record<string, unknown>, zone: string): Record<string, unknown> {
  const birth = String(body.dateOfBirth ?? '');
  return birth.includes('T')
    ? { ...body, dateOfBirth: dayText(dayIn(zone, Date.parse(birth))) }
    : body;
}

/** The member's own measurements, and their picture. */
export function registerMeasurements({ route, world }: Platform): void {
  const presentPersonal = (member: Member) => {
    const record = personalOf(world, member);
    const readOnly = world.companyOf(member).configurations.isHRISEnabled === true;
    return {
      ...Object.fromEntries(
        PERSONAL.map((name) => [
          name,
          {
            enabled: true,
            required: name === 'heightInches',
            value: record[name],
            // The employer's HR system knows when its people were born.
            readOnly: readOnly && name === 'dateOfBirth',
          },
        ]),
      ),
      ...Object.fromEntries(UNITS.map((name) => [name, { value: record[name] }])),
    };
  };
  route('GET', 'users/settings/personal', ({ member }) => presentPersonal(member));
  route('PUT', 'users/settings/personal', ({ member, zone }, { body }) => {
    knownOnly(body, ...PERSONAL, ...UNITS);
    for (const [name, value] of Object.entries(body)) {
      if (!CHECKS[name]!(value)) throw new Refusal(400, 'invalid_field', '', name);
    }
    Object.assign(personalOf(world, member), toKept(body, zone));
    return presentPersonal(member);
  });

  // The survey asks for the same; it reads back the fields that it has sent.
  route('POST', 'users/settings/personal', ({ member, zone }, { body }) => {
    knownOnly(body, ...PERSONAL, ...UNITS);
    for (const [name, value] of Object.entries(body)) {
      if (!CHECKS[name]!(value)) {
        throw new Refusal(400, 'invalid_field', 'Please check this value.', name, {
          fieldName: name,
        });
      }
    }
    const kept = toKept(body, zone);
    Object.assign(personalOf(world, member), kept);
    return Object.fromEntries(Object.entries(kept).map(([name, value]) => [name, { value }]));
  });

  const values = world.store('biometrics', () => new Map<number, Record<string, string>>());
  const presentBiometrics = ({ member, language }: Caller) => {
    const own = values.get(member.userId) ?? {};
    const entries = {
      ...Object.fromEntries(
        Object.entries(BIOMETRIC_ROWS).map(([name, row]) => [
          name,
          { enabled: true, required: false, ...row, value: own[name] ?? row.value },
        ]),
      ),
      userPreferredWaistCircumferenceUnit: { value: 'inches' },
    };
    // Companies with a programme of their own get them so; members of a partner's in `items`.
    return member.companyId
      ? {
          ...entries,
          customComponent: {
            title: say(SCREENING.title, language),
            urlText: say(SCREENING.link, language),
            url: 'https://tavlinlabs.example/screening',
            icon: 'stethoscope',
            primaryColor: '',
          },
        }
      : { items: entries };
  };
  route('GET', 'users/biometrics', presentBiometrics);
  route('PUT', 'users/biometrics', (caller, { body }) => {
    const { userId } = caller;
    for (const [name, value] of Object.entries(body)) {
      if (!(name in BIOMETRIC_ROWS)) throw notFound(`biometric value ${name}`);
      if (Number.isNaN(Number(value))) throw new Refusal(400, 'invalid_field', '', name);
    }
    values.set(userId, {
      ...values.get(userId),
      ...(body as Record<string, string>),
    });
    return presentBiometrics(caller);
  });

  route('POST', 'users/profile/image', ({ member }, { body }) => {
    const { imageFileData } = requireFields(body, 'imageFileData');
    member.picture = keepPicture(world, imageFileData) ?? '';
    const { avatarURL, imageURL } = currentUser(world, member);
    return { avatarURL, imageURL };
  });
  route('DELETE', 'users/profile/image', ({ member }) => {
    Object.assign(member, { picture: '', hasPortrait: false });
    return {};
  });
}
