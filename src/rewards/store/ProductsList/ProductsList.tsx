import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { EmptyListSimple, FixedHeader, List, ListEnd, useFixedHeader } from '@/ui';

import type { CatalogProduct } from '../../types';
import { ProductItem } from '../ProductItem';

import { WithProductsListBase } from './useProductsList';

const keyOf = ({ id }: CatalogProduct) => String(id);

/** Products of one kind on a screen of their own. */
export const ProductsList = WithProductsListBase(function ProductsList(props) {
  const { navigation, products, externalRewardName, goProductDetails, pages } = props;
  const header = useFixedHeader();
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  const last = products.at(-1);
  const renderItem = useCallback(
    ({ item }: { item: CatalogProduct }) => (
      <ProductItem
        product={item}
        externalRewardName={externalRewardName}
        navigation={navigation}
        onPressSingle={goProductDetails}
        separator={item !== last}
      />
    ),
    [externalRewardName, navigation, goProductDetails, last],
  );
  return (
    <List
      data={products}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onScroll={header.onScroll}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.5}
      style={{ backgroundColor: baseColors.white }}
      ListHeaderComponent={
        <>
          <FixedHeader
            title={props.title}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.header}
          />
          {pages.isEmpty && <EmptyListSimple isBigSpace message={props.emptyText} />}
        </>
      }
      ListFooterComponent={<ListEnd {...pages} />}
    />
  );
});

const styles = StyleSheet.create({
  header: { marginTop: spacing.s3, paddingHorizontal: commonPadding },
});
