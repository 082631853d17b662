import { ENTITIES, ROUTES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation, type RouteParams } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import type { Id } from '@/core/types';

import { getFeed } from '../selectors';
import type { RelatedItem, StreamItem } from '../types';

export interface FeedItemProps {
  streamItemId: Id;
  navigation: AppNavigation;
  /** The post stands on its own screen. */
  isDetails?: boolean;
  /** Handed on to the post's comments. */
  commentProps?: object;
}

export interface Target {
  route?: string;
  params?: RouteParams;
}

const asText = (id?: Id | null) => (id === undefined || id === null ? undefined : String(id));

/** Where a press on a name in the post's sentence leads; without a name, on what the post is about. */
function getTarget(post: StreamItem | undefined, placeholder?: string): Target {
  const details = (post?.relatedItemDetails ?? {}) as RelatedItem;
  if (placeholder === 'user.name') {
    const id = asText(post?.streamItemDisplay?.generatedText?.values?.user?.id);
    return { route: ROUTES.userProfile(), params: { id } };
  }
  switch (post?.relationTypeSlug) {
    case ENTITIES.group: {
      const id = asText(details.groupId) ?? asText(post.relatedToId);
      return id ? { route: ROUTES.communityDetails(), params: { id } } : {};
    }
    case ENTITIES.challenge:
      return {
        route: ROUTES.challengeDetails(),
        params: { challengeId: details.challengeId ?? post.relatedToId },
      };
    case ENTITIES.event:
      return {
        route: ROUTES.eventDetails(),
        params: { itemId: details.eventId ?? post.relatedToId },
      };
    default:
      return {};
  }
}

export const WithFeedItemBase = withLogic(function useFeedItem({
  streamItemId,
  navigation,
}: FeedItemProps) {
  const post = useAppSelector((state) => getFeed(state, streamItemId));
  return {
    isHeld: Boolean(post),
    onUserDetails: (id?: Id) => navigateFrom(navigation, ROUTES.userProfile(), { id }),
    onEntityDetails(_event?: unknown, placeholder?: string) {
      const { route, params } = getTarget(post, placeholder);
      if (route === ROUTES.userProfile()) {
        navigateFrom(navigation, route, params);
        return;
      }
      const entity = post?.relationTypeSlug;
      tracker.logEvent('view', { entity, stream: true, id: streamItemId });
      // An open page of the same moves up, and the way back leads through all between.
      if (route) navigation.push(route, params);
    },
  };
});
