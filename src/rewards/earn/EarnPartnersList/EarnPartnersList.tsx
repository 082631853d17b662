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

import type { EarnPartner } from '../../types';
import { EarnPartnersItem } from '../EarnPartnersItem';

import { WithEarnPartnersListBase, WithEarnPartnersListBaseWrapper } from './useEarnPartnersList';

const keyOf = ({ earnPartnerId }: EarnPartner) => String(earnPartnerId);

const Partners = WithEarnPartnersListBase(function Partners(props) {
  const { navigation, partnersForCategory: partners, activeTab, search, isLoading } = props;
  const header = useFixedHeader();

  const renderRow = useCallback(
    ({ item }: { item: EarnPartner }) => (
      <View style={styles.partner}>
        <EarnPartnersItem partner={item} navigation={navigation} />
      </View>
    ),
    [navigation],
  );

  return (
    <List
      data={partners}
      keyExtractor={keyOf}
      renderItem={renderRow}
      onScroll={header.onScroll}
      ListHeaderComponent={
        <>
          <FixedHeader
            title={props.earnPartnersProgramName}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.header}
          />
          <View style={styles.search}>
            <SearchBar
              testID="earnPartners:id/search"
              value={search}
              onChangeText={props.onSearch}
              onClear={props.onClearSearch}
              placeholder={props.searchText}
            />
          </View>
        </>
      }
      pinned={
        <View style={{ backgroundColor: baseColors.white }}>
          {search === '' && (
            <ScrollableTabs
              tabs={props.scrollableTabs}
              activeTab={activeTab}
              onPress={props.onTabPress}
              style={styles.tabs}
            />
          )}
        </View>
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
