export const NAME = 'resources';
export const NOT_PERSISTED = false;

/** The links on the home tab. */
export const DASHBOARD_RESOURCES_COUNT = 3;
