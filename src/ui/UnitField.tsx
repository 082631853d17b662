import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';

import { Input, type InputProps } from './Input';

export interface UnitFieldProps extends Omit<
  InputProps,
  'name' | 'iconMode' | 'iconDisabled' | 'onPressIcon'
> {
  /** The units, in the order in which a press goes through them. */
  unitOptions: string[];
  /** The shown unit, as a member reads it. */
  unit?: string;
  /** The options are texts already; otherwise they are translation keys. */
  optionsTranslated?: boolean;
  /** Gets the next unit as `unitOptions` lists it; the caller converts the value. */
  onUnitChange?: ((option: string) => void) | null;
  fieldName?: string;
}

export const WithUnitFieldBase = withLogic(function useUnitField({
  unitOptions,
  unit,
  optionsTranslated,
  onUnitChange,
  value,
  maxLength,
}: UnitFieldProps) {
  const i18n = useTranslator();
  const texts = optionsTranslated ? unitOptions : unitOptions.map((option) => i18n.t(option));
  const next = unitOptions[(texts.indexOf(unit ?? '') + 1) % unitOptions.length];
  return {
    unit: unit || unitOptions[0],
    isUnitDisabled: unitOptions.length <= 1,
    // A converted value may be longer than what can be typed, and Android would cut it.
    maxLength: maxLength && Math.max(maxLength, String(value ?? '').length),
    // A unit may stand there with none to choose from.
    onUnitChange: () => next !== undefined && onUnitChange?.(next),
  };
});

/** A number and its unit; a press on the unit asks for the next one. */
export const UnitField = WithUnitFieldBase(function UnitField({
  unitOptions: _options,
  optionsTranslated: _translated,
  fieldName,
  isUnitDisabled,
  onUnitChange,
  ...rest
}) {
  return (
    <Input
      {...rest}
      iconMode="unit"
      iconDisabled={isUnitDisabled}
      name={fieldName}
      onPressIcon={onUnitChange}
    />
  );
});
