import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { SCROLL_DELAY } from '@/core/constants';
import { baseColors, commonPadding } from '@/theme';
import { FixedHeader, List, ListLoadingControlled, useFixedHeader } from '@/ui';

import { CommunityItem } from '../CommunityItem';
import type { Community } from '../types';

import { WithCommunitiesListBase } from './useCommunitiesList';

const keyExtractor = ({ id }: Community) => String(id);

/** Every community of one kind. */
export const CommunitiesList = WithCommunitiesListBase(function CommunitiesList(props) {
  const { navigation, title, communities, isLoading } = props;
  const header = useFixedHeader();
  const renderItem = useCallback(
    ({ item }: { item: Community }) => <CommunityItem id={item.id} navigation={navigation} />,
    [navigation],
  );
  return (
    <List
      testID="communities:id/list"
      data={communities}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      refreshing={isLoading}
      onRefresh={props.reload}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      onScroll={header.onScroll}
      scrollEventThrottle={SCROLL_DELAY}
      ListHeaderComponent={
        title ? (
          <FixedHeader
            title={title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.header}
          />
        ) : null
      }
      ListFooterComponent={<ListLoadingControlled isLoading={isLoading} />}
      style={{ backgroundColor: baseColors.white }}
    />
  );
});

const styles = StyleSheet.create({ header: { paddingHorizontal: commonPadding } });
