import { toTyped, withPoint } from '@/core/utils/quantity';
import { constants, type HealthSurveyQuestion, type VitalStatsField } from '@/onboarding';
import { services } from '@/settings';

const { CM, IN, KG } = constants;
const INCHES_IN_FOOT = 12;

/** A height as it stands in the fields; in centimetres, `feet` isn't shown. */
export interface Height {
  /** As the platform names it: centimetres, or any name of inches. */
  unit?: string;
  feet: string;
  /** The inches beside the feet, or the centimetres. */
  value: string;
}

export interface Weight {
  unit?: string;
  value: string;
}

const rounded = (value: number) => String(Math.round(value));
/** Digits make a number; a lone point is nothing. */
const orEmpty = (text: string) => (/\d/.test(text) ? withPoint(text) : '');
/** Not every member has a unit. */
const unitOf = (field?: VitalStatsField) =>
  field?.enabled && field.id ? String(field.id) : undefined;

export function toHeight({ heightInches, userPreferredHeightUnit }: HealthSurveyQuestion): Height {
  const unit = unitOf(userPreferredHeightUnit);
  const inches = heightInches?.enabled ? Number(heightInches.id) : 0;
  if (!inches) return { unit, feet: '', value: '' };
  if (unit === CM) return { unit, feet: '0', value: rounded(services.convertInchesToCm(inches)) };
  return {
    unit,
    feet: String(services.convertInchesToFtAndInches(inches)),
    value: rounded(services.convertInchesToFtAndInches(inches, IN)),
  };
}

export function toWeight({ weightLbs, userPreferredWeightUnit }: HealthSurveyQuestion): Weight {
  const unit = unitOf(userPreferredWeightUnit);
  const pounds = weightLbs?.enabled ? Number(weightLbs.id) : 0;
  if (!pounds) return { unit, value: '' };
  return { unit, value: rounded(unit === KG ? services.convertLbsToKg(pounds) : pounds) };
}

/** The same height in another unit: as it was typed there, else converted. */
export function switchHeight(shown: Height, typed: Height, unit: string): Height {
  const isMetric = unit === CM;
  if ((typed.unit === CM) === isMetric) {
    const isEmpty = isMetric && !typed.value;
    return { ...(isEmpty ? shown : typed), unit };
  }
  if (isMetric) {
    const cm = services.convertFtAndInchesToCm(shown.feet, shown.value || 0);
    return cm ? { ...shown, unit, value: toTyped(cm) } : { ...shown, unit };
  }
  const { ft, inches } = services.convertCmToFtAndInches(orEmpty(shown.value));
  return { unit, feet: String(ft), value: String(inches) };
}

export function switchWeight(shown: Weight, typed: Weight, unit: string): Weight {
  const isMetric = unit === KG;
  if ((typed.unit === KG) === isMetric) return { unit, value: typed.value || shown.value };
  const value = orEmpty(shown.value);
  if (!value) return { ...shown, unit };
  const convert = isMetric ? services.convertLbsToKg : services.convertKgToLbs;
  return { unit, value: toTyped(convert(value).toFixed(2)) };
}

/** In its own unit, as it is checked; nothing when a part is no number, or all of it is missing. */
export function readHeight({ unit, feet, value }: Height): string | number {
  if (unit === CM) return orEmpty(value);
  return parseInt(feet || '0', 10) * INCHES_IN_FOOT + parseInt(value || '0', 10);
}
export const readWeight = ({ value }: Weight): string => orEmpty(value);

/** For the platform: nothing for an empty field. */
export function toInches(height: Height): number | null {
  const value = parseFloat(String(readHeight(height)));
  if (!value) return null;
  return height.unit === CM ? services.convertCmToInches(value) : value;
}
export function toPounds(weight: Weight): number | null {
  const value = parseFloat(readWeight(weight));
  if (!value) return null;
  return weight.unit === KG ? services.convertKgToLbs(value) : value;
}
