import { lazy, notBuilt } from '@/ui/lazy';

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
