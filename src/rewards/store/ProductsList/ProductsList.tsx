import { useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  List,
  ListLoadingControlled,
  type FixedHeaderHandle,
} from '@/ui';

import { SCROLL_THROTTLE } from '../../constants';
import type { CatalogProduct } from '../../types';
import { ProductItem } from '../ProductItem';
import { useListEnd } from '../useListEnd';

import { WithProductsListBase } from './useProductsList';

const keyOf = ({ id }: CatalogProduct) => String(id);

/** Products of one kind on a screen of their own. */
export const ProductsList = WithProductsListBase(function ProductsList(props) {
  const { navigation, products, externalRewardName, goProductDetails, type } = props;
  const [header, setHeader] = useState<FixedHeaderHandle>();
  const end = useListEnd(props.loadMoreProducts, type, header?.onScroll);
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
      {...end}
      data={products}
      keyExtractor={keyOf}
      renderItem={renderItem}
      scrollEventThrottle={SCROLL_THROTTLE}
      style={{ backgroundColor: baseColors.white }}
      ListHeaderComponent={
        <>
          <FixedHeader
            title={props.title}
            navigation={navigation}
            onRef={setHeader}
            style={styles.header}
          />
          {props.isEmpty && <EmptyListSimple isBigSpace message={props.emptyText} />}
        </>
      }
      ListFooterComponent={<ListLoadingControlled isLoading={props.isLoading} />}
    />
  );
});

const styles = StyleSheet.create({
  header: { marginTop: spacing.s3, paddingHorizontal: commonPadding },
});
