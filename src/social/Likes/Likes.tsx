/*
 * Draws the screen with the people who like a post: a tall header that closes the screen when
 * pressed and, under it, a list that asks for more as its end nears. The ids and the paging come
 * from the hook in useLikes, and each row reads its own like from the store.
 */
import { useCallback } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, List, LoadingFailed, Text } from '@/ui';
import { useCloseOnce } from '@/ui/useCloseOnce';

import type { Id } from '../types';

import { LikeItem } from './LikeItem';
import { WithLikesBase } from './useLikes';

/**
 * Keys have to be unique among the rows, which holds because the hook removes repeated ids.
 */
const keyOf = (id: Id) => String(id);

/** Who has given a post a thumbs up. */
export const Likes = WithLikesBase(function Likes(props) {
  const { navigation, likes, title, closeText, loadMoreLikes } = props;
  const close = useCloseOnce(navigation);
  // Stays the same function until the navigation changes, so a new render of the screen alone
  // doesn't make the list draw its rows again.
  const renderItem = useCallback(
    ({ item }: { item: Id }) => <LikeItem likeId={item} navigation={navigation} />,
    [navigation],
  );
  const { white } = baseColors;
  return (
    <View style={styles.screen}>
      <Pressable
        testID="likes:id/close"
        accessibilityRole="button"
        accessibilityLabel={closeText}
        onPress={close}
        style={styles.header}
      >
        <Icon name="thumbs-up" type="light" size={spacing.s6} color={white} />
        <Text size="xlMedium" color={white}>
          {likes.length}
        </Text>
        <Text size="xlRegular" color={white} style={styles.title}>
          {title}
        </Text>
        <Icon name="times" type="light" size={spacing.s6} color={white} />
      </Pressable>
      <List
        data={likes}
        keyExtractor={keyOf}
        renderItem={renderItem}
        onEndReachedThreshold={0.5}
        onEndReached={loadMoreLikes}
        ListFooterComponent={props.hasFailed ? <LoadingFailed onRetry={props.retry} /> : null}
        style={[styles.list, { backgroundColor: white }]}
      />
    </View>
  );
});

/**
 * alignItems puts the header's icons and texts at the bottom of its 150 points, near the list's
 * rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    height: 150,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.s1,
    padding: commonPadding,
  },
  title: { flex: 1 },
  list: { flex: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
