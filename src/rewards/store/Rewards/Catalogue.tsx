import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, exploreImageWidth, spacing } from '@/theme';
import {
  AutoLink,
  Carousel,
  EmptyListSimple,
  List,
  ListLoading,
  LoadingFailed,
  ScrollableTabs,
  type FixedHeaderHandle,
} from '@/ui';

import type { CatalogProduct } from '../../types';
import { ProductItem } from '../ProductItem';
import { RewardCarouselItem } from '../RewardCarouselItem';
import { useListEnd } from '../useListEnd';

import { StoreHeader } from './StoreHeader';
import type { WithRewardsBase } from './useRewards';

type Props = ViewProps<typeof WithRewardsBase>;

const TAB_HEIGHT = 46;

const keyOf = ({ id }: CatalogProduct) => String(id);

function Featured({ navigation, featuredProducts, goProductDetails, ...props }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: CatalogProduct }) => (
      <RewardCarouselItem
        item={item}
        navigation={navigation}
        onPressSingle={goProductDetails}
        mainContainerStyle={styles.card}
      />
    ),
    [navigation, goProductDetails],
  );
  if (!featuredProducts.length) return null;
  return (
    <Carousel
      title={props.featuredTitle}
      count={props.featuredProductsCount}
      viewAllPress={props.goFullListFeaturedProducts}
      items={featuredProducts}
      renderItem={renderItem}
      itemWidth={exploreImageWidth + spacing.s3}
      separator
    />
  );
}

/** What can be bought. The products are rows of this list, so that hundreds of them scroll well. */
export function Catalogue(props: Props) {
  const { navigation, products, currencyName, goProductDetails } = props;
  const [header, setHeader] = useState<FixedHeaderHandle>();
  const end = useListEnd(props.loadMoreProducts, props.question, header?.onScroll);
  const last = products.at(-1);
  const renderItem = useCallback(
    ({ item }: { item: CatalogProduct }) => (
      <ProductItem
        product={item}
        externalRewardName={currencyName}
        navigation={navigation}
        onPressSingle={goProductDetails}
        separator={item !== last}
      />
    ),
    [currencyName, goProductDetails, last, navigation],
  );
  return (
    <List
      {...end}
      data={products}
      keyExtractor={keyOf}
      renderItem={renderItem}
      scrollEventThrottle={100}
      ListHeaderComponent={<StoreHeader {...props} onRef={setHeader} />}
      pinned={
        <View style={[styles.tabs, { backgroundColor: baseColors.white }]}>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.activeTab}
            onPress={props.onTabPress}
          />
        </View>
      }
      belowPinned={<Featured {...props} />}
      ListFooterComponent={
        <>
          {props.isEmpty && <EmptyListSimple message={props.emptyText} />}
          {props.hasFailed ? (
            <LoadingFailed onRetry={props.retry} />
          ) : (
            props.isLoadingShown && <ListLoading />
          )}
          {props.disclaimer ? (
            <AutoLink
              text={props.disclaimer}
              size="smRegular"
              color={baseColors.grey40}
              style={styles.disclaimer}
            />
          ) : null}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  // Without tabs the strip keeps its place.
  tabs: { minHeight: TAB_HEIGHT },
  // The strip snaps to the slides' own edges, so the margin is theirs.
  card: { marginLeft: spacing.s3 },
  disclaimer: { textAlign: 'center', padding: commonPadding },
});
