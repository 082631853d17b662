export const NAME = 'commentslikes';
export const NOT_PERSISTED = false;
