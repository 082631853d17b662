import { StyleSheet } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { EmptyListSimple, FixedHeader, List, ListLoadingControlled, useFixedHeader } from '@/ui';

import type { ResourceLink } from '../types';

import { ResourceLinkItem } from './ResourceLinkItem';
import { WithResourceLinksListBase } from './useResourceLinksList';

// Two pages may bring the same link.
const keyOf = ({ id }: ResourceLink, index: number) => `${index}/${id}`;
const renderItem = ({ item }: { item: ResourceLink }) => <ResourceLinkItem item={item} />;

/** All links of the programme. */
export const ResourceLinksList = WithResourceLinksListBase(function ResourceLinksList(props) {
  const { navigation, isPage = true, items, isLoading, title } = props;
  const header = useFixedHeader();
  return (
    <List
      testID="resourceLinks:id/list"
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onEndReachedThreshold={0.5}
      onEndReached={props.loadMoreContent}
      onScrollBeginDrag={props.loadMissing}
      onScroll={header.onScroll}
      scrollEventThrottle={100}
      ListHeaderComponent={
        isPage ? (
          <FixedHeader
            title={title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.title}
          />
        ) : null
      }
      ListEmptyComponent={isLoading ? null : <EmptyListSimple message={props.emptyListMessage} />}
      ListFooterComponent={<ListLoadingControlled isLoading={isLoading} />}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  title: { paddingHorizontal: commonPadding },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
});
