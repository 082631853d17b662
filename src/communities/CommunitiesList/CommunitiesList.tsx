import { useCallback } from 'react';

import { ListEnd, TitledList } from '@/ui';

import { CommunityItem } from '../CommunityItem';
import type { Community } from '../types';

import { WithCommunitiesListBase } from './useCommunitiesList';

const keyExtractor = ({ id }: Community) => String(id);

/** Every community of one kind. */
export const CommunitiesList = WithCommunitiesListBase(function CommunitiesList(props) {
  const { navigation, title, communities } = props;
  const renderItem = useCallback(
    ({ item }: { item: Community }) => <CommunityItem id={item.id} navigation={navigation} />,
    [navigation],
  );
  return (
    <TitledList
      title={title}
      navigation={navigation}
      testID="communities:id/list"
      data={communities}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      refreshing={props.isRefreshing}
      onRefresh={props.reload}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<ListEnd {...props} />}
    />
  );
});
