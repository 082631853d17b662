export const NAME = 'communities';
export const NOT_PERSISTED = true;
