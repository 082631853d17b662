import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import type { Id } from '@/core/types';
import type { CommentsHandle } from '@/social';

import { SILENT_TYPE_SLUGS } from '../constants';
import { getFeed } from '../selectors';

export interface FeedItemCommentsProps {
  streamItemId: Id;
  navigation: AppNavigation;
  isDetails?: boolean;
  visibleCommentsCount?: number;
  onRefComments?: (comments: CommentsHandle | null) => void;
}

export const WithFeedItemCommentsBase = withLogic(function useFeedItemComments({
  streamItemId,
  navigation,
  isDetails,
}: FeedItemCommentsProps) {
  const post = useAppSelector((state) => getFeed(state, streamItemId));
  const open = (params?: object) => () =>
    navigateFrom(navigation, ROUTES.feedDetails(), { streamItemId, ...params });
  return {
    post,
    disableLikesComments: SILENT_TYPE_SLUGS.includes(post?.streamItemTypeSlug),
    ...(!isDetails && {
      doComment: open({ autoFocus: true }),
      seeMore: open({ isSeeMore: true }),
    }),
  };
});
