/*
 * Offers the screens and widgets of invitations through lazy, each with its own import and the
 * name of the export to take from it.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  FindFriendsAndFamily: lazy(() => import('./FindFriendsAndFamily'), 'FindFriendsAndFamily'),
  InvitationsList: lazy(() => import('./InvitationsList'), 'InvitationsList'),
  InviteByEmail: lazy(() => import('./InviteByEmail'), 'InviteByEmail'),
  // Widgets
  FindFriend: lazy(() => import('./FindFriend'), 'FindFriend'),
  FriendsAndFamily: lazy(() => import('./FriendsAndFamily'), 'FriendsAndFamily'),
  Invitation: lazy(() => import('./Invitation'), 'Invitation'),
};
