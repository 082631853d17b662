export const NAME = 'rewards';
export const NOT_PERSISTED = false;
