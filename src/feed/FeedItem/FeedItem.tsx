import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { FeedItemComments } from './FeedItemComments';
import { FeedItemContent } from './FeedItemContent';
import { FeedItemEntityCard } from './FeedItemEntityCard';
import { FeedItemHeader } from './FeedItemHeader';
import { WithFeedItemBase } from './useFeedItem';

/** One post: who did what, what they say and show, and what others say to it. */
export const FeedItem = memo(
  WithFeedItemBase(function FeedItem(props) {
    const { streamItemId, navigation, isDetails = false, isHeld, commentProps } = props;
    const { onEntityDetails, onUserDetails } = props;
    if (!isHeld) return null;
    return (
      <View
        testID={`post:id/${streamItemId}`}
        style={[styles.card, { borderBottomColor: baseColors.grey85 }, isDetails && styles.alone]}
      >
        <FeedItemHeader {...{ streamItemId, navigation, onEntityDetails, onUserDetails }} />
        <FeedItemContent streamItemId={streamItemId}>
          <FeedItemEntityCard {...{ streamItemId, navigation, onEntityDetails }} />
        </FeedItemContent>
        <FeedItemComments {...{ streamItemId, navigation, isDetails }} {...commentProps} />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  card: { paddingTop: spacing.s3, borderBottomWidth: spacing.s1 },
  alone: { borderBottomWidth: 0 },
});
