export const NAME = 'tours';
export const NOT_PERSISTED = false;
