/*
 * Shows a single comment as an avatar beside a bubble with the author's name and the text. The row
 * is given only an id and reads the comment from the state itself, so a change to one comment need
 * not redraw the others. useComment prepares what is shown, and a press hands the whole comment to
 * openOptions, where the menu is decided.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { selectors as core } from '@/core';
import { openSharedLink } from '@/core/links';
import { useMinute } from '@/core/hooks/useToday';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { fromNow } from '@/core/utils/fromNow';
import { prepareHtmlText } from '@/core/utils/parsers';
import { baseColors, spacing, windowSize } from '@/theme';
import { AutoLink, Avatar, Text, TextSeeMore } from '@/ui';

import { getComment } from '../selectors';
import type { Comment, Id } from '../types';

interface Props {
  commentId: Id;
  showDate: boolean;
  /**
   * Should stay the same function between renders, since memo compares it; a new one each time
   * would redraw every row.
   */
  openOptions: (comment: Comment) => void;
  navigation: AppNavigation;
}

const NUMBER_OF_LINES = 3;

const WithCommentBase = withLogic(function useComment({ commentId, openOptions }: Props) {
  // Its result is not used. The call is there to render the row again as time passes, or a
  // relative date would stand still.
  useMinute();
  const comment = useAppSelector((state) => getComment(state, commentId));
  // The comment may be gone from the state while its row is still mounted. Hooks must run all the
  // same, so the fields fall back to undefined.
  const { firstName, lastName, userId } = comment?.owner ?? {};
  const ownId = useAppSelector(core.getCurrentUserId);
  // Ids are compared as texts because one may be a number and the other a string: 7 and "7" are
  // the same member. The name leaves out a missing part, so a first name alone gets no trailing
  // space.
  return {
    comment,
    isOwn: String(userId) === String(ownId),
    name: [firstName, lastName].filter(Boolean).join(' '),
    preparedHtmlText: prepareHtmlText(comment?.commentText),
    formattedDate: comment?.dateTimeCreated ? fromNow(dayjs(comment.dateTimeCreated)) : '',
    open: () => comment && openOptions(comment),
  };
});

/** One comment; a press opens its menu. */
export const CommentItem = memo(
  WithCommentBase(function CommentItem(props) {
    const { comment, commentId, name, preparedHtmlText, formattedDate, showDate } = props;
    // Possible here because the hooks have already run in useComment.
    if (!comment) return null;
    return (
      <View style={styles.row}>
        <Avatar
          size="xlsmall"
          url={comment.avatarURL}
          isCurrentUser={props.isOwn}
          name={name}
          id={comment.owner?.userId}
          navigation={props.navigation}
        />
        <View style={styles.column}>
          <Pressable
            testID={`comment:id/${commentId}`}
            accessibilityRole="button"
            onPress={props.open}
            style={({ pressed }) => [
              styles.bubble,
              { backgroundColor: baseColors.grey85 },
              pressed && styles.pressed,
            ]}
          >
            <Text size="smBold">{name}</Text>
            <TextSeeMore
              // An edited text is measured anew.
              key={preparedHtmlText}
              name={`comment/${commentId}`}
              numberOfLines={NUMBER_OF_LINES}
              isCollapseHidden
              greyGradient
            >
              <AutoLink text={preparedHtmlText} onPress={openSharedLink} />
            </TextSeeMore>
          </Pressable>
          {showDate && (
            <Text size="xsRegular" color={baseColors.grey40} style={styles.date}>
              {formattedDate}
            </Text>
          )}
        </View>
      </View>
    );
  }),
);

/**
 * A bubble is as wide as its text needs, up to 80% of the window: 320 on a window 400 wide. The
 * width is read once, when the module loads.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s1 },
  column: { flexShrink: 1, maxWidth: windowSize.width * 0.8 },
  bubble: { paddingHorizontal: spacing.s2, paddingVertical: spacing.s1, borderRadius: spacing.s2 },
  date: { paddingTop: 2, paddingLeft: spacing.s2 },
  pressed: { opacity: 0.6 },
});
