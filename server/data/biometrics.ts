/** A unit in which a value can be entered; "$x" stands for the value. */
interface Unit {
  slug: string;
  name: string;
  conversionFromDefault: string;
  conversionToDefault: string;
}

export interface BiometricRow {
  /** In `defaultUnit`. */
  value: number | string | null;
  required?: boolean;
  preferredUnit?: string;
  defaultUnit: string;
  supportedUnits?: Unit[];
}

const same = (slug: string): Unit => ({
  slug,
  name: slug,
  conversionFromDefault: '$x',
  conversionToDefault: '$x',
});
const other = (slug: string, conversionFromDefault: string, conversionToDefault: string): Unit => ({
  slug,
  name: slug,
  conversionFromDefault,
  conversionToDefault,
});

/** Kept in mmol/L; the factor gives the milligrams per decilitre. */
const blood = (value: number | string | null, factor: number): BiometricRow => ({
  value,
  preferredUnit: 'mmol/L',
  defaultUnit: 'mmol/L',
  supportedUnits: [same('mmol/L'), other('mg/dL', `$x * ${factor}`, `$x / ${factor}`)],
});

const inches = (value: number | string | null): BiometricRow => ({
  value,
  preferredUnit: 'inches',
  defaultUnit: 'inches',
  supportedUnits: [same('inches'), other('cm', '$x / 0.394', '$x * 0.394')],
});

const plain = (value: number | string | null, unit: string): BiometricRow => ({
  value,
  defaultUnit: unit,
  supportedUnits: [same(unit)],
});

/** What members start with, by the names of the fields. */
export const BIOMETRIC_ROWS: Record<string, BiometricRow> = {
  bloodPressureHg: plain(121, 'mmHg'),
  bloodPressureMm: plain(79, 'mmHg'),
  bloodCholesterol: blood(4.8, 38.67),
  // The laboratories report this one in milligrams, and so the platform keeps it.
  bloodGlucose: {
    value: 95,
    defaultUnit: 'mg/dL',
    supportedUnits: [same('mg/dL'), other('mmol/L', '$x / 18.02', '$x * 18.02')],
  },
  lowDensityLipoprotein: blood('', 38.67),
  highDensityLipoprotein: blood('', 38.67),
  triglycerides: blood('', 88.57),
  restingHeartRate: { ...plain('', 'beat/min'), required: true },
  percentageBodyFat: plain(0, '%'),
  waistCircumferenceInches: inches(34),
  hipCircumferenceInches: inches(null),
};

/** Where members get their numbers. */
export const SCREENING = {
  title: { en: 'Don’t know your numbers?', fr: 'Vous ignorez vos chiffres?' },
  link: { en: 'Book a free screening', fr: 'Réserver un bilan gratuit' },
};
