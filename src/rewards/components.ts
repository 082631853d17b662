import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Points, levels and achievements
  AchievementDetails: notBuilt,
  BonusRewardDetails: notBuilt,
  DashboardEarnPointsInfo: notBuilt,
  EarnPartnersDetail: notBuilt,
  EarnPartnersList: notBuilt,
  HowToEarn: notBuilt,
  MyAchievements: notBuilt,
  AchievementsCarousel: notBuilt,
  Dashboard: lazy(() => import('./earn/Dashboard'), 'Dashboard'),
  DashboardShopPointsItem: lazy(
    () => import('./earn/DashboardShopPointsItem'),
    'DashboardShopPointsItem',
  ),
  EarnPartners: notBuilt,
  EarnPartnersProfileTabItem: notBuilt,
  HighestProgressIndicator: lazy(
    () => import('./earn/HighestProgressIndicator'),
    'HighestProgressIndicator',
  ),
  // The store
  OrderDetails: notBuilt,
  OrderRedemptionConfirmation: notBuilt,
  OrderShippingAddress: notBuilt,
  ProductDetails: notBuilt,
  ProductsList: notBuilt,
  Rewards: notBuilt,
  RewardsDetails: notBuilt,
  RewardsLearn: notBuilt,
  HeroProductItem: notBuilt,
  ProductItem: notBuilt,
  RewardsBalance: notBuilt,
  RewardsPartnersList: notBuilt,
};
