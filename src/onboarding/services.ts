import { t } from '@/i18n';

import { withPoint } from '@/core/utils/quantity';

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
