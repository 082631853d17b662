import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  CommentEdit: lazy(() => import('./CommentEdit'), 'CommentEdit'),
  Likes: lazy(() => import('./Likes'), 'Likes'),
  ReactionsList: lazy(() => import('./ReactionsList'), 'ReactionsList'),
  ReactionsModal: lazy(() => import('./ReactionsModal'), 'ReactionsModal'),
  // Widgets
  Comments: lazy(() => import('./Comments'), 'Comments'),
  JoinButton: lazy(() => import('./JoinButton'), 'JoinButton'),
  LikesCommentsPanel: lazy(() => import('./LikesCommentsPanel'), 'LikesCommentsPanel'),
};
