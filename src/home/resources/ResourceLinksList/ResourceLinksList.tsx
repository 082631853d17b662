import { StyleSheet } from 'react-native';

import { spacing } from '@/theme';
import { EmptyListSimple, ListEnd, TitledList } from '@/ui';

import type { ResourceLink } from '../types';

import { ResourceLinkItem } from './ResourceLinkItem';
import { WithResourceLinksListBase } from './useResourceLinksList';

// Two pages may bring the same link.
const keyOf = ({ id }: ResourceLink, index: number) => `${index}/${id}`;
const renderItem = ({ item }: { item: ResourceLink }) => <ResourceLinkItem item={item} />;

/** All links of the programme. */
export const ResourceLinksList = WithResourceLinksListBase(function ResourceLinksList(props) {
  const { navigation, isPage = true, items, isLoading, title } = props;
  return (
    <TitledList
      title={isPage ? title : undefined}
      navigation={navigation}
      testID="resourceLinks:id/list"
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onEndReachedThreshold={0.5}
      onEndReached={props.loadMoreContent}
      ListEmptyComponent={
        isLoading || props.hasFailed ? null : <EmptyListSimple message={props.emptyListMessage} />
      }
      ListFooterComponent={<ListEnd {...props} />}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
});
