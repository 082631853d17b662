import { constants } from '@/onboarding';

import { readQuantity, toTyped } from '@/core/utils/quantity';

import { STATE_KEYS } from '../../constants';
import {
  convertCmToFtAndInches,
  convertCmToInches,
  convertFtAndInchesToCm,
  convertFtToInches,
  convertInchesToCm,
  convertInchesToFtAndInches,
  convertKgToLbs,
  convertLbsToKg,
  getGenderFromParam,
} from '../../services';
import type { PersonalField } from '../../types';

const { CM, IN, KG } = constants;

/** What was loaded or typed last, and in which unit: going back to that unit brings it back as it was. */
export interface StoredInput {
  unit: string;
  value: string;
}

const text = (value: PersonalField['value']) => String(value ?? '');
const rounded = (value: number) => String(Math.round(value));
/** An empty part of a height reads better than a 0. */
const orEmpty = (part: number) => (part ? String(part) : '');

/** A stored field as the editor shows it. */
export function toShown(field: PersonalField, heightUnit: string, weightUnit: string) {
  const { stateKey, value } = field;
  if (stateKey === STATE_KEYS.gender) return { ...field, value: getGenderFromParam(value) };
  if (stateKey === STATE_KEYS.weightLbs) {
    if (value === null || value === undefined) return { ...field, value: '' };
    return { ...field, value: rounded(weightUnit === KG ? convertLbsToKg(value) : Number(value)) };
  }
  if (stateKey !== STATE_KEYS.heightInches) return field;
  if (value === null || value === undefined) return { ...field, value: '', ftValue: '' };
  if (heightUnit === CM) return { ...field, value: rounded(convertInchesToCm(value)) };
  return {
    ...field,
    value: rounded(convertInchesToFtAndInches(value, IN)),
    ftValue: String(convertInchesToFtAndInches(value)),
  };
}

/** A height in another unit; one that is empty stays as it is. */
export function convertHeight(
  { value, ftValue }: PersonalField,
  unit: string,
  stored: StoredInput,
): Partial<PersonalField> {
  if (unit !== CM) {
    const { ft, inches } = convertCmToFtAndInches(value);
    return { value: orEmpty(inches), ftValue: orEmpty(ft) };
  }
  const cm =
    stored.unit === CM ? stored.value : toTyped(convertFtAndInchesToCm(ftValue, text(value) || 0));
  return cm ? { value: cm } : {};
}

export function convertWeight(
  { value }: PersonalField,
  unit: string,
  stored: StoredInput,
): Partial<PersonalField> {
  if (stored.unit === unit) return { value: stored.value };
  if (!text(value)) return {};
  const converted = unit === KG ? convertLbsToKg(value) : convertKgToLbs(value);
  return { value: toTyped(converted.toFixed(2)) };
}

/** A height of whole feet needs no inches typed beside them. */
export const withInches = (field: PersonalField, unit: string): PersonalField =>
  field.stateKey === STATE_KEYS.heightInches && unit !== CM && field.value === '' && field.ftValue
    ? { ...field, value: '0' }
    : field;

/** The height in inches, for the platform; a part that is empty counts as 0 beside one that isn't. */
export function toInches({ value, ftValue }: PersonalField, unit: string): number | null {
  if (unit === CM) return text(value) ? convertCmToInches(value) : null;
  if (!text(value) && !text(ftValue)) return null;
  return convertFtToInches(ftValue) + readQuantity(text(value));
}

export function toPounds({ value }: PersonalField, unit: string): number | null {
  if (!text(value)) return null;
  return unit === KG ? convertKgToLbs(value) : readQuantity(text(value));
}
