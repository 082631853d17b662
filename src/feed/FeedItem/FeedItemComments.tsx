import { components, constants } from '@/social';

import { WithFeedItemCommentsBase } from './useFeedItemComments';

const { LikesCommentsPanel, Comments } = components;
const itemKind = constants.LIKES_ENTITY_TYPES.stream;

/** What others say to a post, and the way to say something. */
export const FeedItemComments = WithFeedItemCommentsBase(function FeedItemComments(props) {
  const { post, streamItemId, navigation, isDetails, disableLikesComments } = props;
  if (!post || disableLikesComments) return null;
  const { commentCount = 0, owner } = post;
  return (
    <>
      <LikesCommentsPanel
        commentCount={commentCount}
        likedItemId={streamItemId}
        likedItemType={itemKind}
        toUserId={owner?.userId}
        navigation={navigation}
        doComment={props.doComment}
      />
      <Comments
        commentedItemType={itemKind}
        commentedItemId={streamItemId}
        count={commentCount}
        visibleCount={props.visibleCommentsCount ?? 0}
        mode={isDetails ? constants.COMMENT_MODES.full : constants.COMMENT_MODES.preview}
        seeMore={props.seeMore}
        onRef={props.onRefComments}
        navigation={navigation}
      />
    </>
  );
});
