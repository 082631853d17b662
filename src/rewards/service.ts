import { getList, getRecord, http } from '@/core/http';

import { MAX_COUNT, MAX_COUNT_MORE } from '@/core/constants';
import { getBaseUrl, url } from '@/core/sessionRecord';

import type {
  Achievement,
  CatalogCategory,
  CatalogProduct,
  EarnPartner,
  EarnPartnerCategory,
  Id,
  LinkRequest,
  OrderRequest,
  Page,
  RewardOrder,
  RewardsSummary,
  RewardTransaction,
  ShippingAddress,
  UserLevels,
} from './types';

export type Query = Record<string, string | number | undefined>;

const FIRST_PAGE = { offset: 0, maxCount: MAX_COUNT };

const get = <T>(path: string, params?: Query) => http.get<T>(getBaseUrl(path), { params });

export const getRewards = () => getRecord<RewardsSummary>(getBaseUrl('rewards'));

export const getHeroProducts = (query?: Query) =>
  get<Page<CatalogProduct>>('rewards/catalog', { isHero: 1, ...query });
export const getProducts = (query?: Query) =>
  get<Page<CatalogProduct>>('rewards/catalog', { ...FIRST_PAGE, ...query });
export const getProduct = (productId: Id) =>
  http.get<CatalogProduct>(url`rewards/catalog/${productId}`);
export const getRewardsCategories = (query?: Query) =>
  get<CatalogCategory[]>('rewards/catalog_categories', {
    offset: 0,
    maxCount: MAX_COUNT_MORE,
    ...query,
  });

export async function redeemProduct(order: OrderRequest) {
  const answer = await http.post<RewardOrder | null>(getBaseUrl('rewards/orders'), order);
  const { data } = answer;
  // Whether an order was placed is as open as without any answer.
  if (!data?.id) throw { message: '' };
  return { ...answer, data };
}
export const getTransactions = (query?: Query) =>
  get<Page<RewardTransaction>>('rewards/transactions', {
    ...FIRST_PAGE,
    sort: 'timestampIssued-desc',
    ...query,
  });
export const getOrders = (query?: Query) =>
  get<Page<RewardOrder>>('rewards/orders', { ...FIRST_PAGE, ...query });
export const getOrder = (orderId: Id) => http.get<RewardOrder>(url`rewards/orders/${orderId}`);
export const getShippingAddress = () => get<ShippingAddress>('users/shipping_address');
/** Proves who the member is to the reward provider; the session stays as it is. */
export const getRedemptionToken = (ssoDetails: object) =>
  http.post<{ token?: string }>(getBaseUrl('auth/login_sso'), {
    ...ssoDetails,
    context: 'relogin',
  });

export const getLevels = (period: string) => http.get<UserLevels>(url`users/user_levels/${period}`);
export const getAchievements = (query?: Query) => get<Achievement[]>('achievements', query);
export const getUpcomingAchievements = () => getAchievements({ filter: 'upcoming' });

export const getEarnPartners = (query?: Query) => get<EarnPartner[]>('earn_partners', query);
export const getEarnPartner = (partnerId: Id) =>
  http.get<EarnPartner>(url`earn_partners/${partnerId}`);
export const getEarnPartnerCategories = () =>
  getList<EarnPartnerCategory>(getBaseUrl('earn_partners/categories'));
export const postEarnPartnerLink = (link: LinkRequest) =>
  http.post<object>(url`earn_partners/${link.earnPartnerId}/linked_accounts`, link);
export const deleteEarnPartnerLink = ({ earnPartnerId }: LinkRequest) =>
  http.delete<object>(url`earn_partners/${earnPartnerId}/linked_accounts`);
