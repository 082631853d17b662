export interface InvitationsState {
  isShownLearnFriendsAndFamilyModal: boolean;
}

declare module '@/app/state' {
  interface AppState {
    invitations: InvitationsState;
  }
}
