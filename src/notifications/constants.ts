export const NAME = 'notifications';
export const NOT_PERSISTED = true;
