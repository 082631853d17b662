import dayjs from 'dayjs';

import { CM_TO_IN_DENOMINATOR, KG_TO_LBS_DENOMINATOR } from '@/core/constants';
import { withPoint } from '@/core/utils/quantity';
import { t } from '@/i18n';

import { CM, KG } from './constants';
import type { HealthSurveyQuestion, UserTaskGroup } from './types';

/** The time since a start, as the analytics read it: "2 min 5 sec". */
export function getDwellTime(start?: number | string | Date): string {
  const seconds = start === undefined ? 0 : dayjs().diff(dayjs(start), 'second');
  return `${Math.trunc(seconds / 60)} min ${seconds % 60} sec`;
}

/** The step with which a group begins; none once it is finished. */
export const getStep = (group?: UserTaskGroup): string | undefined =>
  group?.tasks?.find((task) => task !== null)?.task_slug;
export const getSlug = (group?: UserTaskGroup): string | undefined => group?.group_slug;

/** Breaks a text after some words. */
export function splitString(text: string, count: number) {
  const words = text.split(' ');
  return { firstRow: words.slice(0, count).join(' '), secondRow: words.slice(count).join(' ') };
}

/** Inches and pounds within which a body measurement is believed. */
const LIMITS = { height: [23, 108], waist: [23, 80], weight: [9, 1000] } as const;

type Measurement = keyof typeof LIMITS;

/**
 * Tells what is wrong with a height, waist or weight; nothing when it is in range. `factor` turns the metric
 * unit into the one of the limits.
 */
export function compareValue(
  unit: string,
  metricUnit: string,
  kind: Measurement,
  value: unknown,
  factor: number,
  asText: true,
): string | undefined;
export function compareValue(
  unit: string,
  metricUnit: string,
  kind: Measurement,
  value: unknown,
  factor: number,
  asText?: false,
): Partial<Record<Measurement, string>> | undefined;
export function compareValue(
  unit: string,
  metricUnit: string,
  kind: Measurement,
  value: unknown,
  factor: number,
  asText = false,
) {
  const isMetric = unit === metricUnit;
  const [least, most] = LIMITS[kind];
  const upper = isMetric ? most / factor : most;
  const lower = isMetric ? Math.round(least / factor) : least;
  const number = parseFloat(withPoint(String(value ?? '')));
  let message: string | undefined;
  if (isMetric ? number > upper : number >= upper) {
    message = `${t('edit_profile_value_too_high')} ${Math.ceil(upper)} ${unit}`;
  } else if (number <= lower) {
    message = `${t('edit_profile_value_too_low')} ${Math.floor(lower)} ${unit}`;
  }
  return message && !asText ? { [kind]: message } : message;
}

interface VitalStats {
  heightValue?: number | string | null;
  weightValue?: number | string | null;
  dateOfBirth?: unknown;
  question?: HealthSurveyQuestion;
  allFieldsRequired?: boolean;
  userPreferredHeightUnit: string;
  userPreferredWeightUnit: string;
}

export type VitalStatsErrors = Partial<Record<'dateOfBirth' | 'height' | 'weight', string>>;

/** What is wrong with the vital stats, by field; an empty record when all is well. */
export function checkForErrors(stats: VitalStats): VitalStatsErrors {
  const { heightValue, weightValue, dateOfBirth, question, allFieldsRequired } = stats;
  const isMissing = (value: unknown, field: 'dateOfBirth' | 'heightInches' | 'weightLbs') =>
    !value && Boolean(allFieldsRequired || question?.[field]?.required);
  const { userPreferredHeightUnit: heightUnit, userPreferredWeightUnit: weightUnit } = stats;
  return {
    ...(isMissing(dateOfBirth, 'dateOfBirth') && { dateOfBirth: t('required') }),
    ...(isMissing(heightValue, 'heightInches')
      ? { height: t('required') }
      : compareValue(heightUnit, CM, 'height', heightValue, CM_TO_IN_DENOMINATOR)),
    ...(isMissing(weightValue, 'weightLbs')
      ? { weight: t('required') }
      : compareValue(weightUnit, KG, 'weight', weightValue, KG_TO_LBS_DENOMINATOR)),
  };
}
