export interface InvitationsState {
  isShownLearnFriendsAndFamilyModal: boolean;
}

declare module '@/core/state' {
  interface AppState {
    invitations: InvitationsState;
  }
  interface Features {
    invitations: typeof import('./index');
  }
}
