/*
 * Lays the store out as one list: the header on top, the category tabs pinned, the featured strip
 * below them, then the product rows and a footer. The props of the rewards hook are spread on to
 * the header and the strip. `useProductPages` turns the product count into the load-more and empty
 * states that the list and its footer use.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, exploreImageWidth, spacing } from '@/theme';
import {
  AutoLink,
  Carousel,
  EmptyListSimple,
  List,
  ListEnd,
  ScrollableTabs,
  useFixedHeader,
  useTabTop,
} from '@/ui';

import type { CatalogProduct } from '../../types';
import { ProductItem } from '../ProductItem';
import { RewardCarouselItem } from '../RewardCarouselItem';
import { useProductPages } from '../useProductPages';

import { StoreHeader } from './StoreHeader';
import type { WithRewardsBase } from './useRewards';

type Props = ViewProps<typeof WithRewardsBase>;

const TAB_HEIGHT = 46;

/**
 * List keys are strings, so the id is converted; it has to be unique within `products`.
 */
const keyOf = ({ id }: CatalogProduct) => String(id);

function Featured({ navigation, featuredProducts, goProductDetails, ...props }: Props) {
  // Stays the same while the navigation and the handler do, which lets the memoised cards skip a
  // redraw when the store renders again.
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
  // Stands after the hook, because hooks must run on every render, even with nothing featured.
  if (!featuredProducts.length) return null;
  // `itemWidth` is the image width plus the left margin set in `styles.card`. Change the two
  // together, or the strip's step no longer matches its slides.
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
  const header = useFixedHeader();
  // The list takes a single `onScroll`, so the header's handler is handed to `useTabTop` and the
  // list gets the one that comes back.
  const { list, ...tabTop } = useTabTop<CatalogProduct>(header.onScroll);
  const pages = useProductPages(products.length);
  // The last row has no separator: of three products, the first two get one. `last` is a
  // dependency of `renderItem`, so when the list grows, the former last row gains its line.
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
      ref={list}
      data={products}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onScroll={tabTop.onScroll}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={
        <View onLayout={tabTop.onHeaderLayout}>
          <StoreHeader {...props} onRef={header.onRef} />
        </View>
      }
      pinned={
        <View style={[styles.tabs, { backgroundColor: baseColors.white }]}>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.activeTab}
            onPress={(tab) => {
              // Changes the tab and then moves the list, whose old scroll offset belonged to
              // another set of products.
              props.onTabPress(tab);
              tabTop.scrollThere();
            }}
          />
        </View>
      }
      belowPinned={<Featured {...props} />}
      ListFooterComponent={
        <>
          {pages.isEmpty && <EmptyListSimple message={props.emptyText} />}
          <ListEnd {...pages} />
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
