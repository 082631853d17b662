export const NAME = 'streams';
export const NOT_PERSISTED = false;
