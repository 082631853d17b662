/*
 * Draws the bar under a post: a chip for each applied reaction, a button for the picker and the
 * comment button. The data and the reaction handlers come from the hook in useLikesCommentsPanel.
 * A press on a chip toggles the member's own reaction, while a long press opens the list of
 * people. The reactions take four fifths of the width, but share it equally with the comments
 * while there are none.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Image, Text } from '@/ui';

import { WithLikesCommentsPanel } from './useLikesCommentsPanel';

/** In milliseconds. */
const LONG_PRESS = 750;

/** The bar under a post: who reacted how, and the ways to react and to comment. */
export const LikesCommentsPanel = memo(
  WithLikesCommentsPanel(function LikesCommentsPanel(props) {
    // memo compares props shallowly, so a parent that passes a new doComment function each time
    // makes the bar render each time. Without doComment the comment button stays in place but is
    // disabled.
    const { likedItemId, appliedReactions, hasReactions, commentCount, doComment } = props;
    const { t } = useTranslator();
    // Starts the spoken label too: three comments add the number 3 to it, none leave the text
    // alone. The visible count is guarded by a comparison with 0, since a bare 0 outside Text
    // can't be rendered in React Native.
    const comment = t('commentButton');
    // Stands after each area's own style in the arrays below, so it overrides their widths and,
    // for the comments, the alignment to the right.
    const area = hasReactions ? undefined : styles.half;
    return (
      <View style={[styles.bar, { borderTopColor: baseColors.grey80 }]}>
        <View style={[styles.reactions, area]}>
          {appliedReactions.map((summary) => {
            // The slug is also the key, so a kind may occur only once among the summaries.
            const { slug, count, userReacted } = summary;
            // Missing as long as the slug isn't among the loaded kinds. The chip then shows just
            // its count.
            const image = props.getReactionImage(slug);
            // Pressable doesn't call onPress once onLongPress has fired, so holding a chip for 750
            // milliseconds opens the list without toggling the reaction.
            return (
              <Pressable
                key={slug}
                testID={`reaction:id/${likedItemId}/${slug}`}
                accessibilityRole="button"
                accessibilityLabel={`${slug} ${count}`}
                accessibilityState={{ selected: Boolean(userReacted) }}
                delayLongPress={LONG_PRESS}
                onPress={() => props.toggleReaction(summary)}
                onLongPress={props.openList}
                hitSlop={{ top: spacing.s0, bottom: spacing.s0 }}
                style={({ pressed }) => [
                  styles.chip,
                  userReacted
                    ? {
                        backgroundColor: baseColors.contextLightest,
                        borderColor: baseColors.context,
                      }
                    : { backgroundColor: baseColors.grey85, borderColor: baseColors.grey85 },
                  pressed && styles.pressed,
                ]}
              >
                {image ? <Image source={{ uri: image }} style={styles.emoji} /> : null}
                <Text size="smMedium" allowFontScaling={false}>
                  {count}
                </Text>
              </Pressable>
            );
          })}
          <Pressable
            {...getAttributes(
              t('reactionsModal.title'),
              `reactionBtn:id/${likedItemId}`,
              'button',
              true,
            )}
            hitSlop={spacing.s0}
            onPress={props.openPicker}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Icon name="smiley" type="light" size={spacing.s5} color={baseColors.grey40} />
            <Icon name="plus" type="regular" size={spacing.s2} color={baseColors.grey40} />
          </Pressable>
        </View>
        <Pressable
          {...getAttributes(
            commentCount > 0 ? `${comment} ${commentCount}` : comment,
            `commentBtn:id/${likedItemId}`,
            'button',
            true,
          )}
          disabled={!doComment}
          onPress={doComment}
          style={({ pressed }) => [styles.comments, area, pressed && styles.pressed]}
        >
          <Icon name="comment-dots" type="light" size={spacing.s5} color={baseColors.grey40} />
          {commentCount > 0 && (
            <Text size="smMedium" color={baseColors.grey40} allowFontScaling={false}>
              {`${commentCount} `}
            </Text>
          )}
        </Pressable>
      </View>
    );
  }),
);

/**
 * Chips that don't fit wrap onto a new line, and the bar grows with them. The chip's border is
 * there in both states and changes only its color, so a toggle doesn't alter its size.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: commonPadding,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  reactions: {
    width: '80%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s1,
    paddingVertical: 6,
  },
  comments: {
    width: '20%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.s0,
  },
  half: { width: '50%', justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    minHeight: spacing.s7,
    paddingHorizontal: spacing.s1,
    borderWidth: 1,
    borderRadius: spacing.s3,
  },
  emoji: { width: spacing.s4, height: spacing.s4 },
  button: { minHeight: spacing.s7, flexDirection: 'row', alignItems: 'flex-start', padding: 4 },
  pressed: { opacity: 0.4 },
});
