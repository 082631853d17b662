import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  FindFriendsAndFamily: notBuilt,
  InvitationsList: lazy(() => import('./InvitationsList'), 'InvitationsList'),
  InviteByEmail: notBuilt,
  // Widgets
  FindFriend: notBuilt,
  FriendsAndFamily: lazy(() => import('./FriendsAndFamily'), 'FriendsAndFamily'),
  Invitation: notBuilt,
};
