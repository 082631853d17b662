export const NAME = 'resources';
export const NOT_PERSISTED = false;
