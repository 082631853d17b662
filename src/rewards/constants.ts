import { mirror } from '@/core/constants';

export const NAME = 'rewards';
export const NOT_PERSISTED = false;

export const ACHIEVEMENTS_STATUSES = Object.freeze({
  earned: 'earned',
  inProgress: 'in_progress',
  upcoming: 'upcoming',
  available: 'available',
} as const);

export const ACHIEVEMENTS_TABS = mirror(
  'achievementsInProgress',
  'achievementsEarned',
  'allAchievements',
  'upcomingAchievements',
);

/** The badges that pay for the three levels. */
export const LEVEL_BADGE_SLUGS = Object.freeze({
  LEVEL_BRONZE: 'tavlin-bronzelevelunlocked',
  LEVEL_SILVER: 'tavlin-silverlevelunlocked',
  LEVEL_GOLD: 'tavlin-goldlevelunlocked',
} as const);

/** The `frequency` of levels that begin anew each quarter. */
export const QUARTER = 'Quarter';

export const EARN_PARTNERS_IS_ENABLED: boolean = true;

export const EARN_PARTNERS_STATUS_TYPES = Object.freeze({
  LINKED: 'linked',
  ERROR: 'error',
  PENDING: 'pending',
} as const);

/** The tabs beside those of the categories. */
export const EARN_PARTNERS_TABS = Object.freeze({
  linkedTabId: 'linked',
  allTabId: 'all',
} as const);

export const LINK_TYPES = mirror('linkWithPartner', 'linkWithApp', 'shopWithPartner');

/** How many partners are shown beside other things. */
export const MAX_EARN_PARTNERS_REWARDS_DETAILS_COUNT = 4;

export const TRANSACTION_TYPES = Object.freeze({
  REWARD: 'reward',
  REDEMPTION: 'redemption',
  ADJUSTMENT: 'adjustment',
  CHALLENGE: 'challenge',
  GOAL: 'goal',
} as const);

/** What a reward row shows. */
export const TOUCHABLE_TYPES = mirror('LEVEL', 'TRANSACTION', 'ORDER');

export const DETAILS_TABS = Object.freeze({
  earn: 'EARN',
  transactionLog: 'TRANSACTION_LOG',
  orderHistory: 'ORDER_HISTORY',
} as const);

export const PRODUCT_TYPES = mirror('FEATURED', 'ALL');
export const MAX_RANDOM_ITEMS = 3;
export const REWARD_IMAGE_MAX_WIDTH = 225;
export const MOBILE_REWARD_IMAGE_MAX_HEIGHT = 140;

export const SHIPPING_FIELDS = Object.freeze({
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  CONTACT_NAME: 'contactName',
  ADDRESS1: 'address1',
  ADDRESS2: 'address2',
  CITY: 'city',
  REGION: 'region',
  COUNTRY: 'country',
  POSTAL_CODE: 'postalCode',
  PHONE: 'phone',
} as const);

/** What a sign-on before an order is for; the link that ends it names it too. */
export const SSO_REWARDS = Object.freeze({
  authentication: 'ssoRewardAuthentication',
  reauthentication: 'ssoRewardReauthentication',
} as const);

/** The steps of an order. */
export const REDEEM_STATES = mirror(
  'initial',
  'submitting',
  'submitOrder',
  'orderConfirmation',
  'reAuthentication',
  'orderError',
  'autoSubmit',
  'sso',
  'goToOrderConfirmation',
  'redeem',
  'getToken',
);

/** Under this key the phone keeps the product whose order waits for a sign-on. */
export const REDEEM_PRODUCT_ID = 'productIdToRedeem';
