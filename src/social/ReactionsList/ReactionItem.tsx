/*
 * Draws one row of the reactions list: an avatar with the emoji over its corner, the name and the
 * place. The hook reads the reaction by its id and takes the emoji from the available kinds,
 * matched by slug. A reaction that the store doesn't have leaves the texts empty but keeps the
 * row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Image, Text } from '@/ui';

import { getAvailableReactions, getReaction } from '../selectors';
import type { Id } from '../types';

const WithReactionItemBase = withLogic(function useReactionItem({
  reactionId,
}: {
  reactionId: Id;
}) {
  const reaction = useAppSelector((state) => getReaction(state, reactionId));
  const kinds = useAppSelector(getAvailableReactions);
  const { firstname, lastname, location, department, slug } = reaction ?? {};
  // Missing parts are dropped before joining, so no separator is left over: 'Oslo' and 'Sales'
  // become 'Oslo • Sales', and 'Oslo' alone stays as it is.
  return {
    name: [firstname, lastname].filter(Boolean).join(' '),
    avatarURL: reaction?.image_url,
    reactionImage: kinds.find((kind) => kind.slug === slug)?.emoji,
    locationString: [location, department].filter(Boolean).join(' \u2022 '),
  };
});

/** One person with the reaction that they gave. */
export const ReactionItem = memo(
  WithReactionItemBase(function ReactionItem(props) {
    const { name, avatarURL, reactionImage, locationString } = props;
    return (
      <View style={styles.row}>
        <View>
          <Avatar url={avatarURL} name={name} disablePress />
          <View style={[styles.badge, { backgroundColor: baseColors.white }]}>
            {reactionImage ? <Image source={{ uri: reactionImage }} style={styles.emoji} /> : null}
          </View>
        </View>
        <View style={styles.texts}>
          <Text size="mdMedium">{name}</Text>
          <Text size="smRegular" color={baseColors.grey40}>
            {locationString}
          </Text>
        </View>
      </View>
    );
  }),
);

/**
 * Half of it as the radius makes a circle. The emoji of 14 leaves (20 - 14) / 2 = 3 points of
 * white on each side.
 */
const BADGE = 20;

/**
 * The badge is placed against the View around the avatar, not against the row, and hangs 5 points
 * over its lower right corner.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s1,
  },
  badge: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  emoji: { width: 14, height: 14 },
  texts: { flex: 1 },
});
