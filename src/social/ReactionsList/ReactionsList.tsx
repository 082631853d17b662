/*
 * Draws the sheet with the people who reacted to a post: a close button, tabs that filter by
 * reaction and a list that loads more near its end. useReactionsList supplies the filtered
 * reactions, the tabs and the paging, while useSlide gives the sheet its animated style and the
 * close handler.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { baseColors, spacing, windowSize } from '@/theme';
import { Button, Icon, Image, List, ListLoading, LoadingFailed, ScrollableTabs } from '@/ui';

import type { Reaction } from '../types';
import { useSlide } from '../useSlide';

import { ReactionItem } from './ReactionItem';
import { WithReactionsList } from './useReactionsList';

/**
 * A fixed number, not measured from the sheet, whose height follows the window.
 */
const DISTANCE = 1000;
const DURATION = 300;
/** Above the sheet. */
const GAP = 120;

const keyOf = ({ id }: Reaction) => String(id);
/**
 * Uses nothing but the item, so it can live outside the component and stay the same function on
 * each render.
 */
const renderItem = ({ item }: { item: Reaction }) => <ReactionItem reactionId={item.id} />;

/** Who has reacted to a post, and how. */
export const ReactionsList = WithReactionsList(function ReactionsList(props) {
  const { navigation, reactions, tabs, isLoading } = props;
  const { style, close } = useSlide(navigation, DISTANCE, DURATION);
  // Turns each tab's image into an icon element. The hook memoizes tabs, so new elements are made
  // only when the tabs change.
  const shownTabs = useMemo(
    () =>
      tabs.map(({ image, ...tab }) => ({
        ...tab,
        icon: image ? <Image source={{ uri: image }} style={styles.emoji} /> : undefined,
      })),
    [tabs],
  );
  // The placeholder shows only while the active tab has no rows, so further pages load without it.
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.sheet, { backgroundColor: baseColors.white }, style]}>
        <View style={styles.header}>
          <Button
            type="text"
            isNavigationButton
            testID="reactionsList:id/close"
            accessibilityLabel={props.closeText}
            onPress={close}
            style={styles.close}
            icon={<Icon name="times" type="light" size={spacing.s4} color={baseColors.secondary} />}
          />
          <ScrollableTabs
            tabs={shownTabs}
            activeTab={props.activeTab}
            onPress={props.onActiveTabChange}
            isFilterEmojiModal
          />
        </View>
        {isLoading && !reactions.length ? <ListLoading /> : null}
        <List
          testID="reactions:id/list"
          data={reactions}
          keyExtractor={keyOf}
          renderItem={renderItem}
          onEndReachedThreshold={0.5}
          onEndReached={props.loadMoreReactions}
          ListFooterComponent={props.hasFailed ? <LoadingFailed onRetry={props.retry} /> : null}
        />
      </Animated.View>
    </View>
  );
});

/**
 * The sheet's height is worked out once, as the module loads: a window of 800 points gives 800 -
 * 120 = 680.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: {
    height: windowSize.height - GAP,
    borderTopLeftRadius: spacing.s4,
    borderTopRightRadius: spacing.s4,
  },
  header: { height: 90 },
  close: { alignSelf: 'flex-end' },
  emoji: { width: spacing.s3, height: spacing.s3 },
});
