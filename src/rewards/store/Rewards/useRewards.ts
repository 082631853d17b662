/*
 * Gathers what the store shows and does. On mount it requests the rewards and the categories, then
 * reads the state through selectors: `useBody` chooses what fills the screen, and the active tab
 * chooses the products. The handlers it returns push routes or open the external catalogue, with
 * most of them logging an event first.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { capitalized } from '@/core/utils/capitalized';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { numberWithCommas } from '@/core/utils/numbers';
import { webView } from '@/core/utils/webView';

import * as actions from '../../actions';
import { PRODUCT_TYPES } from '../../constants';
import * as selectors from '../../selectors';
import type { CatalogProduct } from '../../types';
import { useProducts } from '../ProductsList/useProducts';

interface Props {
  navigation: AppNavigation;
}

interface Tab {
  id: string;
  label: string;
}

/**
 * Id of the first tab. That tab is labelled and queried as all products, not just the featured
 * ones.
 */
const FEATURED = 'featured';
/**
 * One shared array, so the `tabs` prop keeps its identity across renders while loading.
 */
const NO_TABS: Tab[] = [];

/** The tab of a category is named by it; the platform writes the names in capitals. */
const tabsFromCategories = (categories: string[]): Tab[] =>
  categories.map((name) => ({ id: name, label: capitalized(name.toLowerCase()) }));

type Body = 'loading' | 'outside' | 'marketing' | 'closed' | 'catalogue';

/**
 * The order of the tests decides. An external catalogue wins over eligibility, and eligibility
 * over a marketing page, so an eligible member with a `marketingUrl` still gets the catalogue.
 */
function useBody(isLoadingRewards: boolean): Body {
  const { isEligible, marketingUrl } = useAppSelector(selectors.getRewards);
  const isExternalCatalog = useAppSelector(selectors.isExternalCatalog);
  const isKnown = useAppSelector(selectors.isRewardsEnabled);
  const isFirstLoaded = useFirstLoaded(isLoadingRewards);
  if (isExternalCatalog) return 'outside';
  if (isEligible) return 'catalogue';
  if (marketingUrl) return 'marketing';
  // With no match so far, the store counts as closed only once `isRewardsEnabled` is truthy or the
  // first load is over. Until then 'loading' keeps the closed message from showing too early.
  return isKnown || isFirstLoaded ? 'closed' : 'loading';
}

export const WithRewardsBase = withLogic(function useRewards({ navigation }: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const rewards = useAppSelector(selectors.getRewards);
  const currencyName = useAppSelector(selectors.externalRewardName);
  const categories = useAppSelector(selectors.getProductRewardsCategories);
  const isLoadingRewards = Boolean(useAppSelector(selectors.isLoadingRewards));
  const isLoadingProducts = Boolean(useAppSelector(selectors.isLoadingProducts));
  const isLoading = isLoadingRewards || isLoadingProducts;
  // Both requests start together and neither waits for the other. Their results aren't used here
  // but read from the state.
  useEffect(() => {
    void dispatch(actions.getRewards());
    void dispatch(actions.getRewardsCategories());
  }, [dispatch]);

  const body = useBody(isLoadingRewards);
  const [activeTab, onTabPress] = useState<Tab>(() => ({ id: FEATURED, label: i18n.t('all') }));
  // The tab for everything comes first. A category `TRAVEL` keeps that name as its id, which
  // `useProducts` later receives; only the label is recased.
  const tabs = useMemo(
    () => [{ id: FEATURED, label: i18n.t('all') }, ...tabsFromCategories(categories)],
    [i18n, categories],
  );
  const isAll = activeTab.id === FEATURED;
  // Passes either a type or a category, not both.
  const products = useProducts(isAll ? { type: PRODUCT_TYPES.ALL } : { category: activeTab.id });
  const featuredProducts = useAppSelector((state) => selectors.getFeaturedProducts(state, true));
  const productsAmount = useAppSelector(selectors.getProductsAmount);

  // Kept stable because the row and card callbacks of the catalogue depend on it; a new function
  // on each render would rebuild them.
  const goProductDetails = useCallback(
    ({ id }: CatalogProduct) => {
      tracker.logEvent('rewards', { event: 'products_details', id });
      navigation.push(ROUTES.productDetails(), { productId: id });
    },
    [navigation],
  );
  const { learnUrl, catalogUrl, marketingUrl, disclaimer } = rewards;
  // A missing or non-numeric `numRedeemable` becomes NaN and then 0. Fractions are cut, not
  // rounded: 1234.9 gives 1234.
  const balance = Math.trunc(Number(rewards.numRedeemable) || 0);
  // The tabs are held back while rewards or products load, and the disclaimer is left out when the
  // product amount is zero or missing.
  return {
    body,
    title: i18n.t('rewards'),
    userBalance: `${numberWithCommas(balance)} ${currencyName}`,
    currencyName,
    tabs: isLoading ? NO_TABS : tabs,
    activeTab,
    onTabPress,
    products,
    emptyText: i18n.t('rewardsNoAvailableProducts'),
    closedText: i18n.t('rewardsStoreNotAvailable'),
    featuredProducts,
    featuredProductsCount: useAppSelector(selectors.getFeaturedProductsCount),
    featuredTitle: i18n.t('promoted'),
    disclaimer: productsAmount ? disclaimer : undefined,
    marketingUrl,
    catalogLabel: rewards.catalogLabel ?? '',
    linksText: {
      howToEarn: i18n.t('rewardsHowDoIEarn', { currencyName }),
      balanceHistory: i18n.t('balanceHistory'),
      learnMore: learnUrl ? i18n.t('wellbeing.learnMore') : '',
    },
    goProductDetails,
    goFullListFeaturedProducts() {
      const [type, title] = [PRODUCT_TYPES.FEATURED, i18n.t('promoted')];
      tracker.logEvent('rewards', { event: 'products', type, title });
      // The list screen receives this same callback as a param, so a press there logs and
      // navigates just as one in the store does.
      const params = { type, title, onPressSingle: goProductDetails };
      navigation.push(ROUTES.productsList(), params);
    },
    goHowToEarn: () => navigation.push(ROUTES.howToEarn()),
    goToRewardsDetails() {
      tracker.logEvent('rewards', { event: 'rewards_details' });
      navigation.push(ROUTES.rewardsDetails());
    },
    onLearn() {
      tracker.logEvent('rewards', { event: 'learn' });
      navigation.push(ROUTES.rewardsLearn(), { url: learnUrl });
    },
    onOpenExternalCatalog() {
      // Without a URL the press ends here, before anything is logged.
      if (!catalogUrl) return;
      tracker.logEvent('rewards', { event: 'external_catalog', url: catalogUrl });
      webView(navigation, { url: catalogUrl }, ROUTES.rewards());
    },
  };
});
