import { stringExpressionToValue } from '@/core/utils/parsers';
import { toTyped, withPoint } from '@/core/utils/quantity';

import type { EditedBiometric } from '../../services';
import type { BiometricField, BiometricUnit } from '../../types';

const VARIABLE = '$x';

/** A value by the platform's formula, with two decimals; nothing when the formula can't be worked out. */
function convert(formula: string | undefined, value: string): string | undefined {
  if (!formula?.includes(VARIABLE)) return undefined;
  try {
    const result = stringExpressionToValue(formula.replace(VARIABLE, () => value));
    return Number.isFinite(result) ? result.toFixed(2) : undefined;
  } catch {
    return undefined;
  }
}

/** Whether values can go to a unit and come back. */
const isUsable = ({ slug, conversionFromDefault, conversionToDefault }: BiometricUnit, own = '') =>
  slug === own ||
  (convert(conversionFromDefault, '1') !== undefined &&
    convert(conversionToDefault, '1') !== undefined);

const unitNamed = (field: BiometricField, name?: string) =>
  field.supportedUnits?.find((unit) => unit.name === name);

/** The name of the unit in which the platform keeps the value. */
export const getDefaultUnitName = ({ supportedUnits, defaultUnit }: BiometricField) =>
  supportedUnits?.find(({ slug }) => slug === defaultUnit)?.name;

/** What was typed, in the platform's unit. */
export function toDefault(field: BiometricField, typed: string): string {
  // A point at the end waits for a digit that doesn't come.
  const value = withPoint(typed).replace(/\.$/, '');
  const unit = unitNamed(field, field.unit);
  if (!value || !unit || unit.name === getDefaultUnitName(field)) return value;
  return convert(unit.conversionToDefault, value) ?? value;
}

/** A value of the platform's in the unit of that name. No value, and 0, leave the field empty. */
export function fromDefault(
  field: BiometricField,
  unitName: string | undefined,
  value: EditedBiometric['defaultValue'],
): string {
  const text = String(value ?? '');
  if (!Number(text)) return Number.isNaN(Number(text)) ? text : '';
  const unit = unitNamed(field, unitName);
  if (!unit || unit.name === getDefaultUnitName(field)) return toTyped(text);
  return toTyped(convert(unit.conversionFromDefault, text) ?? text);
}

/** A stored field as the editor shows it: in the unit that it opens in, without units that lead nowhere. */
export function toEdited(field: BiometricField): EditedBiometric {
  const supportedUnits = field.supportedUnits?.filter((one) => isUsable(one, field.defaultUnit));
  const units = supportedUnits?.map(({ name }) => name);
  const usual = field.unit && (!units || units.includes(field.unit)) ? field.unit : undefined;
  const unit = usual ?? getDefaultUnitName(field) ?? units?.[0];
  const value = fromDefault(field, unit, field.value);
  return {
    ...field,
    supportedUnits,
    units,
    unit,
    value,
    defaultValue: field.value,
    storedData: { value, unit },
  };
}
