import { memo, useCallback, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import type { Id } from '@/core/types';
import { components as tours } from '@/tours';
import { CardBoundary, List, ListEnd, LoadingFailed } from '@/ui';

import { PAGE_SIZE } from '../constants';
import { FeedItem } from '../FeedItem';

import { WithFeedListBase, type Recommendation } from './useFeedList';

const NO_POSTS: Id[] = [];
const keyOf = (id: Id) => String(id);

/** What stands above the posts may come late: a phone then keeps its place among them, as a browser always does. */
const KEEP_PLACE = { maintainVisibleContentPosition: { minIndexForVisible: 0 } };

interface RowProps {
  id: Id;
  navigation: AppNavigation;
  recommendation?: Recommendation;
}

/** The list draws each row again whenever it adds some, or when the host's `extraData` changes. */
const Row = memo(function Row({ id, navigation, recommendation }: RowProps) {
  const Recommended = recommendation?.component as ComponentType<object> | undefined;
  return (
    <>
      {Recommended && (
        <CardBoundary>
          <Recommended key={recommendation?.name} {...{ navigation, ...recommendation?.props }} />
        </CardBoundary>
      )}
      <CardBoundary>
        <FeedItem streamItemId={id} navigation={navigation} />
      </CardBoundary>
    </>
  );
});

const doNothing = () => {};

/** The posts of one feed, page by page, under the rest of the page that shows them. */
export const FeedList = WithFeedListBase(function FeedList(props) {
  const {
    navigation,
    list,
    loadIfOld,
    feeds,
    recommendations,
    isLoading,
    isLoadingMore,
    onRef,
    renderHeader,
  } = props;
  const [tellHost] = useState(() => onRef);
  useEffect(() => {
    const scrollTop = () => {
      list.current?.scrollToOffset({ offset: 0, animated: true });
      loadIfOld.current();
    };
    tellHost?.({ scrollTop });
    // The product tour scrolls what it points at into view.
    const leaveTour = tours.ProductTour.fill.scrollView(list.current);
    return () => {
      tellHost?.(null);
      leaveTour?.();
    };
  }, [list, loadIfOld, tellHost]);

  const renderRow = useCallback(
    ({ item }: { item: Id }) => (
      <Row
        id={item}
        navigation={navigation}
        recommendation={recommendations?.find(({ index }) => feeds[index] === item)}
      />
    ),
    [feeds, navigation, recommendations],
  );
  // The store's flags are those of all feeds.
  const isBusy = isLoading || isLoadingMore || props.isRefreshing;
  const isMissing = props.hasFailed && !props.hideFeeds;
  // The first page comes by itself, but never in place of what somebody reads further down.
  const failure = <LoadingFailed onRetry={props.loadContent} onReconnect={doNothing} />;
  const nothing = isMissing ? failure : props.ListEmptyComponent;
  // The posts below are those of another audience or order, or old.
  const isOutdated = props.isUnanswered && !isBusy && !props.hideFeeds && feeds.length > 0;

  return (
    <List
      ref={list}
      testID="feed:id/list"
      data={props.hideFeeds ? NO_POSTS : feeds}
      keyExtractor={keyOf}
      renderItem={renderRow}
      extraData={props.extraData}
      onEndReachedThreshold={0.5}
      onEndReached={props.loadMoreContent}
      refreshing={props.isRefreshing && !props.footerRefresh}
      onRefresh={props.refreshContent}
      onScroll={props.onScroll}
      overrideProps={KEEP_PLACE}
      ListHeaderComponent={
        <>
          {typeof renderHeader === 'function' ? renderHeader() : renderHeader}
          {isOutdated && failure}
        </>
      }
      ListEmptyComponent={isBusy ? null : nothing}
      ListFooterComponent={
        // Far from the notice above the posts, their end would look like that of the feed.
        isOutdated && feeds.length >= PAGE_SIZE ? (
          failure
        ) : (
          <ListEnd
            isLoading={isBusy && !props.hideFooterLoader}
            hasFailed={isMissing && !props.isUnanswered}
            retry={props.retry}
          />
        )
      }
      style={[styles.list, props.containerStyle]}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
});
