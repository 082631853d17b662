export { InvitationItem } from './InvitationItem';
export { nameOf, type Entry, type ToggleMember } from './useInvitationItem';
