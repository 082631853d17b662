export const NAME = 'challenges';
export const NOT_PERSISTED = true;
