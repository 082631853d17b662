export const NAME = 'invitations';
export const NOT_PERSISTED = true;
