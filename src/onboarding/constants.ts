export const NAME = 'onboarding';
export const NOT_PERSISTED = false;

/** Slugs of onboarding steps. */
export const FLOW_STEPS = { appsDevices: 'apps_devices', chooseGoal: 'choose_a_goal' } as const;
