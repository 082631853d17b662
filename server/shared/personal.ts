import type { Member, World } from '../world';

/** A member's body and birth, whoever asks: heights and waists in inches, weights in pounds. */
export interface PersonalRecord {
  /** "m", "f", "o" or "-". */
  gender: string | null;
  dateOfBirth: string | null;
  heightInches: number | null;
  weightLbs: number | null;
  waistInches: number | null;
  userPreferredHeightUnit: string;
  userPreferredWeightUnit: string;
}

const recordsOf = (world: World) =>
  world.store('personal', () => new Map<number, PersonalRecord>());

/** The member's own record, to read and to change. */
export function personalOf(world: World, { userId }: Member): PersonalRecord {
  const records = recordsOf(world);
  if (!records.has(userId)) {
    records.set(userId, {
      gender: null,
      dateOfBirth: '1986-05-01',
      heightInches: 70,
      weightLbs: 150,
      waistInches: null,
      userPreferredHeightUnit: 'inches',
      userPreferredWeightUnit: 'lbs',
    });
  }
  return records.get(userId)!;
}
