/*
 * Lists the comments that useComments has picked, with a button above them for older ones. The ids
 * come oldest first, so the button stands where earlier comments will appear. Each row loads its
 * own comment by id and shares one openOptions handler.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { CommentItem } from './CommentItem';
import { WithCommentsBase } from './useComments';

/** What people say to a post: the last words of it, or all of them page by page. */
export const Comments = memo(
  WithCommentsBase(function Comments(props) {
    const { shown, isFullMode, isSeeMoreShown, openOptions, navigation, commentedItemId } = props;
    // Without rows the button is left out too, even if the post's count says that there are
    // comments.
    if (!shown.length) return null;
    return (
      <View style={styles.list}>
        {isSeeMoreShown && (
          <Pressable
            testID={`seeMore:id/${commentedItemId}`}
            accessibilityRole="button"
            onPress={props.showMore}
            style={({ pressed }) => [styles.more, pressed && styles.pressed]}
          >
            <Text size="smMedium" color={baseColors.secondary}>
              {props.seeMoreText}
            </Text>
          </Pressable>
        )}
        {shown.map((commentId) => (
          <CommentItem
            key={commentId}
            commentId={commentId}
            showDate={isFullMode}
            openOptions={openOptions}
            navigation={navigation}
          />
        ))}
      </View>
    );
  }),
);

/**
 * The button gets a minimum height so that its single line of small text is easy to hit.
 */
const styles = StyleSheet.create({
  list: {
    paddingHorizontal: commonPadding,
    paddingTop: spacing.s0,
    paddingBottom: spacing.s2,
    gap: spacing.s1,
  },
  more: { minHeight: spacing.s8, justifyContent: 'center' },
  pressed: { opacity: 0.4 },
});
