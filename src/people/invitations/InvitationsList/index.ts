export { InvitationsList } from './InvitationsList';
export type { InvitationsListProps } from './useInvitationsList';
