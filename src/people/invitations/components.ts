import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  FindFriendsAndFamily: notBuilt,
  InvitationsList: lazy(() => import('./InvitationsList'), 'InvitationsList'),
  InviteByEmail: notBuilt,
  // Widgets
  FindFriend: notBuilt,
  FriendsAndFamily: notBuilt,
  Invitation: notBuilt,
};
