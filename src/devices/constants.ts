export const NAME = 'apps_devices';
export const NOT_PERSISTED = false;
