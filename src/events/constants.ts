export const NAME = 'events';
export const NOT_PERSISTED = false;
