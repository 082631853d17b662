import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  EmptyListSimple,
  FixedHeader,
  List,
  LoadingFailed,
  ScrollableTabs,
  SearchBar,
  useFixedHeader,
} from '@/ui';

import { SCROLL_THROTTLE } from '../../constants';
import type { EarnPartner } from '../../types';
import { EarnPartnersItem } from '../EarnPartnersItem';

import { WithEarnPartnersListBase, WithEarnPartnersListBaseWrapper } from './useEarnPartnersList';

type Row = 'search' | 'tabs' | EarnPartner;

/**
 * The tabs, counted from the header. They keep their row through a search, without height: a list that
 * pins other rows than before draws them all anew, and the search field would lose the keyboard.
 */
const PINNED = [2];

const keyOf = (row: Row) => (typeof row === 'string' ? row : String(row.earnPartnerId));

const Partners = WithEarnPartnersListBase(function Partners(props) {
  const { navigation, partnersForCategory: partners, activeTab, search, isLoading } = props;
  const header = useFixedHeader();

  const renderRow = useCallback(
    ({ item }: { item: Row }) => {
      if (item === 'search') {
        return (
          <View style={styles.search}>
            <SearchBar
              testID="earnPartners:id/search"
              value={props.search}
              onChangeText={props.onSearch}
              onClear={props.onClearSearch}
              placeholder={props.searchText}
            />
          </View>
        );
      }
      if (item === 'tabs') {
        return (
          <View style={{ backgroundColor: baseColors.white }}>
            {props.search === '' && (
              <ScrollableTabs
                tabs={props.scrollableTabs}
                activeTab={props.activeTab}
                onPress={props.onTabPress}
                style={styles.tabs}
              />
            )}
          </View>
        );
      }
      return (
        <View style={styles.partner}>
          <EarnPartnersItem partner={item} navigation={props.navigation} />
        </View>
      );
    },
    [props],
  );

  return (
    <List<Row>
      data={['search', 'tabs', ...partners]}
      keyExtractor={keyOf}
      renderItem={renderRow}
      stickyHeaderIndices={PINNED}
      onScroll={header.onScroll}
      scrollEventThrottle={SCROLL_THROTTLE}
      ListHeaderComponent={
        <FixedHeader
          title={props.earnPartnersProgramName}
          navigation={navigation}
          onRef={header.onRef}
          style={styles.header}
        />
      }
      ListFooterComponent={
        partners.length || isLoading ? null : props.hasFailed ? (
          <LoadingFailed onRetry={props.retry} />
        ) : (
          <EmptyListSimple
            isBigSpace
            isIconHidden={search !== ''}
            message={search === '' ? activeTab.emptyMessage : props.emptySearchText}
          />
        )
      }
    />
  );
});

/** The companies with whom members earn. */
export const EarnPartnersList = WithEarnPartnersListBaseWrapper(function EarnPartnersList(props) {
  const { navigation } = props;
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      <Partners {...props} />
      <BlockingLoading isLoading={props.isLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { paddingHorizontal: commonPadding },
  search: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
  // The strip keeps its place while a load leaves it without tabs.
  tabs: { minHeight: 44 },
  partner: { marginHorizontal: spacing.s3 },
});
