import { useCallback, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  Icon,
  List,
  LoadingFailed,
  renderBackButton,
  renderCustomButton,
  ScrollableTabs,
  SearchBar,
  Text,
  useFixedHeader,
  useTabTop,
} from '@/ui';

import { CommunityItem } from '../CommunityItem';
import type { Community } from '../types';

import { TopCarousels } from './TopCarousels';
import { WithCommunitiesBase } from './useCommunities';

const keyExtractor = ({ id }: Community) => String(id);

/** The member's communities, and all others with a search over them. */
export const Communities = WithCommunitiesBase(function Communities(props) {
  const { i18n, navigation, searchField, emptyMessage, isSearch } = props;
  const header = useFixedHeader();
  const tabTop = useTabTop<Community>(header.onScroll);
  const back = useEffectEvent(props.back);
  const create = useEffectEvent(props.create);
  useEffect(() => {
    renderBackButton(navigation, () => back());
    renderCustomButton(navigation, 'plus', true, spacing.s5, () => create());
  }, [navigation]);

  const renderItem = useCallback(
    ({ item }: { item: Community }) => <CommunityItem id={item.id} navigation={navigation} />,
    [navigation],
  );
  return (
    <List
      testID="communities:id/list"
      data={props.communities}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ref={tabTop.list}
      onScroll={tabTop.onScroll}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <View style={styles.head} onLayout={tabTop.onHeaderLayout}>
          <FixedHeader title={i18n.t('communities')} navigation={navigation} onRef={header.onRef} />
          <SearchBar
            {...searchField}
            placeholder={i18n.t('search')}
            testID="communities:id/search"
          />
        </View>
      }
      pinned={
        <View style={[styles.tabs, { backgroundColor: baseColors.white }]}>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.activeTab}
            onPress={(tab) => {
              props.showTab(tab);
              tabTop.scrollThere();
            }}
          />
        </View>
      }
      belowPinned={
        <>
          {props.isAll && <TopCarousels {...props} />}
          {emptyMessage ? (
            <EmptyListSimple
              message={emptyMessage}
              icon={
                isSearch ? (
                  <Icon name="search" type="light" size={spacing.s4} color={baseColors.grey50} />
                ) : undefined
              }
              isIconHidden={!isSearch}
            />
          ) : null}
        </>
      }
      ListFooterComponent={
        props.isLoading ? (
          <View accessibilityRole="progressbar" style={styles.loading}>
            <ActivityIndicator size="large" color={baseColors.secondary} />
            {isSearch && <Text>{i18n.t('searching')}</Text>}
          </View>
        ) : props.hasFailed ? (
          <LoadingFailed onRetry={props.retry} />
        ) : null
      }
      style={{ backgroundColor: baseColors.white }}
    />
  );
});

const styles = StyleSheet.create({
  head: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
  tabs: { paddingBottom: spacing.s1 },
  loading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    padding: spacing.s5,
  },
});
