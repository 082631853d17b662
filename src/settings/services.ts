import { constants, services as onboarding } from '@/onboarding';

import { CM_TO_IN_DENOMINATOR, KG_TO_LBS_DENOMINATOR } from '@/core/constants';
import { readQuantity } from '@/core/utils/quantity';
import { t } from '@/i18n';
import { baseColors } from '@/theme';

import { HEALTH_SCORES, STATE_KEYS } from './constants';
import type { BiometricField, ProfileEditorField } from './types';

const { CM, IN, INCHES, KG } = constants;
const INCHES_IN_FOOT = 12;

type Numeric = number | string | null | undefined;

/** A number, or what a member has typed as one; an empty text counts as 0. */
const toNumber = (value: Numeric): number =>
  typeof value === 'number' ? value : readQuantity(value ?? '');

export const convertInchesToCm = (inches: Numeric) => toNumber(inches) / CM_TO_IN_DENOMINATOR;
export const convertCmToInches = (cm: Numeric) => toNumber(cm) * CM_TO_IN_DENOMINATOR;
export const convertLbsToKg = (pounds: Numeric) => toNumber(pounds) / KG_TO_LBS_DENOMINATOR;
export const convertKgToLbs = (kg: Numeric) => toNumber(kg) * KG_TO_LBS_DENOMINATOR;
export const convertFtToInches = (feet: Numeric) => toNumber(feet) * INCHES_IN_FOOT;

/** The whole feet of a height, or the inches that are left over. */
export const convertInchesToFtAndInches = (inches: Numeric, part: string = constants.FT): number =>
  part === IN || part === INCHES
    ? toNumber(inches) % INCHES_IN_FOOT
    : Math.floor(toNumber(inches) / INCHES_IN_FOOT);

/** Each part is rounded by itself, so that 12 inches can come out. */
export function convertCmToFtAndInches(cm: Numeric): { ft: number; inches: number } {
  const inches = convertCmToInches(cm);
  return {
    ft: Math.floor(inches / INCHES_IN_FOOT),
    inches: Math.round(inches % INCHES_IN_FOOT),
  };
}

/** Centimetres as text; "" without inches, and for no height at all. */
export function convertFtAndInchesToCm(feet: Numeric, inches: Numeric): string {
  const total = convertFtToInches(feet) + parseInt(String(inches), 10);
  return total ? convertInchesToCm(total).toFixed(2) : '';
}

const GENDERS = [
  ['gender_male', 'm'],
  ['gender_female', 'f'],
  ['gender_non_binary', 'o'],
  ['gender_rather_not_say', '-'],
] as const;

export const getGenderParamValue = (key: unknown): string | null =>
  GENDERS.find(([name]) => name === key)?.[1] ?? null;
export const getGenderFromParam = (code: unknown): string | null =>
  GENDERS.find(([, param]) => param === code)?.[0] ?? null;

/** A list of fields with one of them changed. */
const updateField = <F extends ProfileEditorField>(
  fields: F[],
  stateKey: string,
  update: (field: F) => Partial<F>,
): F[] =>
  fields.map((field) => (field.stateKey === stateKey ? { ...field, ...update(field) } : field));

/** With `fromEnum` the value is a position in the field's choices, less 1. */
export const updateProfileValue = <F extends ProfileEditorField>(
  fields: F[],
  stateKey: string,
  value: F['value'],
  fromEnum = false,
): F[] =>
  updateField(
    fields,
    stateKey,
    (field) => ({ value: fromEnum ? field.enum?.[Number(value) + 1] : value }) as Partial<F>,
  );

/** A biometric field while it is edited. */
export interface EditedBiometric extends BiometricField {
  /** The value in the platform's own unit, which is what a save sends. */
  defaultValue?: Numeric;
  /** What was loaded or typed last, and in which unit. */
  storedData?: { value?: Numeric; unit?: string };
  preferredValue?: Numeric;
}

export const updateBiometricUnit = (
  fields: EditedBiometric[],
  stateKey: string,
  unit: string,
  value: EditedBiometric['value'],
  defaultValue?: Numeric,
  storedDataPatch?: EditedBiometric['storedData'],
): EditedBiometric[] =>
  updateField(fields, stateKey, (field) => ({
    value,
    unit,
    ...(defaultValue !== undefined && { defaultValue }),
    storedData: { ...field.storedData, ...storedDataPatch },
  }));

export const updateBiometricValue = (
  fields: EditedBiometric[],
  stateKey: string,
  value: EditedBiometric['value'],
  preferredValue: Numeric,
): EditedBiometric[] => updateField(fields, stateKey, () => ({ value, preferredValue }));

export const getRangeErrorString = ({ name, minimum, maximum }: ProfileEditorField): string =>
  t('editProfileItemCorrectRange', { itemName: t(name), min: minimum, max: maximum });

/** Bounds that are dates, and what is no number, compare as neither below nor above. */
const isOutOfRange = ({ value, minimum, maximum, required }: ProfileEditorField): boolean => {
  const number = toNumber(value);
  const isOutside = Number(minimum) > number || Number(maximum) < number;
  return isOutside && (required === true || Boolean(value));
};

function checkHeight(field: ProfileEditorField, unit = ''): string[] {
  const isMetric = unit === CM;
  const { value, ftValue, required } = field;
  const height = isMetric ? toNumber(value) : convertFtToInches(ftValue) + toNumber(value);
  if (required !== true && !(isMetric ? value : height)) return [];
  const boundOf = (limit?: number | string) =>
    isMetric ? convertInchesToCm(limit) : toNumber(limit);
  const tell = (key: string, bound: number) =>
    `${t(key)} ${Math.round(bound)} ${isMetric ? '' : unit}`;
  const { minimum, maximum } = field;
  return [
    ...(minimum && boundOf(minimum) >= height
      ? [tell('edit_profile_value_too_low', boundOf(minimum))]
      : []),
    ...(maximum && boundOf(maximum) <= height
      ? [tell('edit_profile_value_too_high', boundOf(maximum))]
      : []),
  ];
}

function checkRange(field: ProfileEditorField, heightUnit?: string, weightUnit = ''): string[] {
  const { stateKey, value, unit = '' } = field;
  if (stateKey === STATE_KEYS.heightInches) return checkHeight(field, heightUnit);
  const message =
    stateKey === STATE_KEYS.weightLbs
      ? onboarding.compareValue(weightUnit, KG, 'weight', value, KG_TO_LBS_DENOMINATOR, true)
      : stateKey === STATE_KEYS.waistCircumferenceInches
        ? onboarding.compareValue(unit, CM, 'waist', value, CM_TO_IN_DENOMINATOR, true)
        : isOutOfRange(field) && getRangeErrorString(field);
  return message ? [message] : [];
}

/** What is wrong with a field; "" when nothing is. */
export function validateValue(
  field?: ProfileEditorField,
  heightUnit?: string,
  weightUnit?: string,
): string {
  if (!field) return '';
  const isMissing = field.required && typeof field.value === 'string' && !field.value.trim();
  return [
    ...(isMissing ? [t('edit_profile_unspecified_value')] : []),
    ...checkRange(field, heightUnit, weightUnit),
  ].join(' ');
}

/** The messages of the fields that have one, by state key. */
export const validateProfileValues = (
  fields: ProfileEditorField[],
  heightUnit?: string,
  weightUnit?: string,
): Record<string, string> =>
  Object.fromEntries(
    fields
      .map((field) => [field.stateKey, validateValue(field, heightUnit, weightUnit)] as const)
      .filter(([, message]) => message),
  );

const bullets = (iconName: string, color: 'gold' | 'success' | 'warn' | 'danger', keys: string[]) =>
  keys.map((key) => ({ iconName, iconColor: baseColors[color], text: t(`wellbeing.${key}`) }));

/** What a band of the wellbeing score means. */
export function getSurveyResults(band?: string) {
  switch (band) {
    case HEALTH_SCORES.excellent:
      return bullets('star', 'gold', ['excellent.desc1', 'excellent.desc2']);
    case HEALTH_SCORES.veryGood:
      return bullets('check-circle', 'success', ['veryGood.desc1', 'veryGood.desc2']);
    case HEALTH_SCORES.good:
      return bullets('check-circle', 'success', ['good.desc1', 'good.desc2']);
    case HEALTH_SCORES.fair:
      return bullets('circle', 'warn', ['fair.desc1', 'fair.desc2']);
    case HEALTH_SCORES.poor:
      return bullets('exclamation-circle', 'danger', ['poor.desc1']);
    default:
      return undefined;
  }
}

/** How to improve the score. */
export function getImproveScoreDescription(moveBand?: string, overallBand?: string): string {
  const { excellent, veryGood, fair, poor } = HEALTH_SCORES;
  if (moveBand === fair || moveBand === poor) return t('wellbeing.improveScore.desc4');
  if (overallBand === excellent) return t('wellbeing.improveScore.desc1');
  return t(`wellbeing.improveScore.${overallBand === veryGood ? 'desc2' : 'desc3'}`);
}
