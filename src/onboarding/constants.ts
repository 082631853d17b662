export const NAME = 'onboarding';
export const NOT_PERSISTED = false;

/** Slugs of onboarding steps. */
export const FLOW_STEPS = { appsDevices: 'apps_devices', chooseGoal: 'choose_a_goal' } as const;

// Units of body measurements, as the platform names them.
export const INCHES = 'inches';
export const IN = 'in';
export const CM = 'cm';
export const LBS = 'lbs';
export const KG = 'kg';
export const FT = 'ft';
/** What the switches of the unit fields go through. */
export const UNIT_OPTIONS = Object.freeze({
  HEIGHT_FT: [FT, CM],
  HEIGHT_IN: [IN, CM],
  WEIGHT: [LBS, KG],
});
