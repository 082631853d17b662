/*
 * Gathers the screens and parts of the rewards module in one map, from earning points to ordering
 * in the store. Each entry hands `lazy` a function with a dynamic import, so importing this map
 * does not by itself run the code of a screen; that starts when the function is called. The string
 * beside it names the component within the imported module.
 */
import { lazy } from '@/ui/lazy';

/**
 * In each entry the key, the last part of the path and the string agree; a rename has to change
 * all three, along with the export itself. For example, `AchievementDetails` is the named export
 * of its folder, not a default one. Keep the paths as literal strings, since the bundler finds the
 * modules by reading them.
 */
export const components = {
  // Points, levels and achievements
  AchievementDetails: lazy(() => import('./earn/AchievementDetails'), 'AchievementDetails'),
  BonusRewardDetails: lazy(() => import('./earn/BonusRewardDetails'), 'BonusRewardDetails'),
  DashboardEarnPointsInfo: lazy(
    () => import('./earn/DashboardEarnPointsInfo'),
    'DashboardEarnPointsInfo',
  ),
  EarnPartnersDetail: lazy(() => import('./earn/EarnPartnersDetail'), 'EarnPartnersDetail'),
  EarnPartnersList: lazy(() => import('./earn/EarnPartnersList'), 'EarnPartnersList'),
  HowToEarn: lazy(() => import('./earn/HowToEarn'), 'HowToEarn'),
  MyAchievements: lazy(() => import('./earn/MyAchievements'), 'MyAchievements'),
  AchievementsCarousel: lazy(() => import('./earn/AchievementsCarousel'), 'AchievementsCarousel'),
  Dashboard: lazy(() => import('./earn/Dashboard'), 'Dashboard'),
  DashboardShopPointsItem: lazy(
    () => import('./earn/DashboardShopPointsItem'),
    'DashboardShopPointsItem',
  ),
  EarnPartners: lazy(() => import('./earn/EarnPartners'), 'EarnPartners'),
  EarnPartnersProfileTabItem: lazy(
    () => import('./earn/EarnPartnersProfileTabItem'),
    'EarnPartnersProfileTabItem',
  ),
  HighestProgressIndicator: lazy(
    () => import('./earn/HighestProgressIndicator'),
    'HighestProgressIndicator',
  ),
  // The store
  OrderDetails: lazy(() => import('./store/OrderDetails'), 'OrderDetails'),
  OrderRedemptionConfirmation: lazy(
    () => import('./store/OrderRedemptionConfirmation'),
    'OrderRedemptionConfirmation',
  ),
  OrderShippingAddress: lazy(() => import('./store/OrderShippingAddress'), 'OrderShippingAddress'),
  ProductDetails: lazy(() => import('./store/ProductDetails'), 'ProductDetails'),
  ProductsList: lazy(() => import('./store/ProductsList'), 'ProductsList'),
  Rewards: lazy(() => import('./store/Rewards'), 'Rewards'),
  RewardsDetails: lazy(() => import('./store/RewardsDetails'), 'RewardsDetails'),
  RewardsLearn: lazy(() => import('./store/RewardsLearn'), 'RewardsLearn'),
  HeroProductItem: lazy(() => import('./store/HeroProductItem'), 'HeroProductItem'),
  ProductItem: lazy(() => import('./store/ProductItem'), 'ProductItem'),
  RewardsBalance: lazy(() => import('./store/RewardsBalance'), 'RewardsBalance'),
  RewardsPartnersList: lazy(() => import('./store/RewardsPartnersList'), 'RewardsPartnersList'),
};
