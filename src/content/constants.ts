export const NAME = 'content';
export const NOT_PERSISTED = false;
