import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { EmptyListSimple, List, ListLoading, LoadingFailed, Text } from '@/ui';

import type { ContentItem } from '../types';

import { ContentItemRow } from './ContentItemRow';
import { WithItemListBase } from './useItemList';

type Props = ViewProps<typeof WithItemListBase>;

const keyOf = ({ id }: ContentItem) => String(id);

/** Below the rows: what is on its way, what has failed, or that there is nothing. */
function Foot(props: Props) {
  const { items, i18n, isSearching, isWaiting, hasFailed, emptyList } = props;
  const isEmpty = !items.length;
  if (isSearching || props.isLoadingMore || (isWaiting && isEmpty)) {
    return (
      <View style={styles.loading}>
        <ListLoading size="large" color={baseColors.secondary} />
        {isSearching && <Text color={baseColors.grey40}>{i18n.t('searching')}</Text>}
      </View>
    );
  }
  if (hasFailed && isEmpty) return <LoadingFailed onRetry={props.retry} />;
  if (props.hasPageFailed) return <LoadingFailed onRetry={props.retryPage} />;
  return isEmpty ? <EmptyListSimple {...emptyList} style={styles.nothing} /> : null;
}

/** The items of one list of the library, page by page. */
export const ItemList = WithItemListBase(function ItemList(props) {
  const { navigation, isMoreTab } = props;
  const renderItem = useCallback(
    ({ item }: { item: ContentItem }) => (
      <ContentItemRow item={item} navigation={navigation} isMoreTab={isMoreTab} />
    ),
    [navigation, isMoreTab],
  );
  return (
    <List
      ref={props.listRef}
      data={props.items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={
        <>
          {props.header}
          {props.addedBy && !props.search.search ? (
            <Text color={baseColors.grey40} style={styles.addedBy}>
              {props.addedBy}
            </Text>
          ) : null}
        </>
      }
      ListFooterComponent={<Foot {...props} />}
      onEndReached={props.loadMoreContent}
      onEndReachedThreshold={0.5}
      onScroll={props.onScroll}
      onScrollBeginDrag={props.onScrollBeginDrag}
      onContentSizeChange={props.onContentSizeChange}
      testID="library:id/list"
      style={styles.list}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: baseColors.white },
  loading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  nothing: { marginTop: spacing.s10 },
  addedBy: { paddingHorizontal: commonPadding, paddingTop: spacing.s3 },
});
