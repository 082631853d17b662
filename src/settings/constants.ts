export const NAME = 'settings';
export const NOT_PERSISTED = false;
