import type { Id } from '@/core/types';

export type { Id };

/** What comes as a number or as its text. */
export type Amount = number | string;

/** The member's balance in the programme's reward currency, and how the store works for them. */
export interface RewardsSummary {
  numRedeemable?: Amount;
  numEarned?: Amount;
  /** The currency's name, written after every amount of it. */
  externalRewardName?: string;
  externalRewardsDescription?: string;
  earnPotential?: number;
  numRemaining?: number;
  numMissed?: number;
  /** Without one, and with a `catalogUrl`, the store is an outside page. */
  rewardType?: string | null;
  catalogUrl?: string | null;
  catalogLabel?: string | null;
  /** Shown in the store's place to members who may not buy. */
  marketingUrl?: string | null;
  isEligible?: boolean;
  learnUrl?: string | null;
  disclaimer?: string | null;
  /** Each order needs a fresh sign-on. */
  reauthRequiredToRedeem?: boolean;
}

export interface CompanyLevel {
  id?: Id;
  level?: Amount;
  name?: string;
  /** The points that it takes. */
  score?: Amount;
  /** In which they are to be earned, such as "Week". */
  period?: string;
  image_url?: string;
  /** The achievement that pays for it. */
  reward_id?: Id | null;
  /** Both are that achievement's. */
  externalRewardPoints?: number;
  iconUrl?: string;
}

/** The levels of the running period, and where the member stands. */
export interface UserLevels {
  /** The lowest first. */
  companyLevels?: CompanyLevel[];
  /** The number of the highest level. */
  companyLevelsTotal?: Amount;
  scoreForPeriod?: Amount;
  /** Its `level`; 0 or nothing once the highest is reached. */
  nextLevel?: Amount | null;
  nextLevelName?: string;
  currentLevelName?: string;
  frequency?: string;
  remainingDays?: Amount;
  startDate?: string;
  endDate?: string;
}

/** One period in which a badge can be won. */
export interface AwardPeriod {
  awarded?: boolean | number;
  /** "YYYY-MM-DD" */
  end_date?: string;
  /** 1 is a completed period. */
  percentage_completion?: number;
}

/** A badge. */
export interface Achievement {
  id: Id;
  slug?: string;
  name?: string;
  iconUrl?: string;
  image_url?: string;
  /** One of `ACHIEVEMENTS_STATUSES`. */
  badgeStatus?: string;
  badgeInstruction?: string;
  externalRewardPoints?: number | null;
  /** Of the badge itself; the summary has the programme's. */
  externalRewardName?: string;
  /** 0 to 1 */
  percentageCompletion?: number;
  /** How often it can be won; "none" means once. */
  frequency?: string;
  achievementStartDate?: string | null;
  achievementEndDate?: string | null;
  /** Begins with "0000" when it has never been won. */
  dateEarned?: string | null;
  numAwardsEarned?: number;
  rewardPointsEarned?: number;
  datesAwarded?: AwardPeriod[] | null;
}

/** A company with which members earn the currency. */
export interface EarnPartner {
  earnPartnerId: Id;
  name?: string;
  categoryId?: Id;
  logo?: string;
  headline?: string;
  description?: string;
  /** One of `EARN_PARTNERS_STATUS_TYPES`; nothing without a linked account. */
  status?: string | null;
  /** There while a pending change adds a link. */
  linkID?: Id | null;
  accountNumber?: string | null;
  linkingAllowed?: boolean;
  shopPartnerUrl?: string;
  /** One of `LINK_TYPES`. */
  linkType?: string;
  linkPartnerUrl?: string;
  howToEarnLabel?: string;
  howToEarnDescription?: string;
  pointsEarnRateLabel?: string;
  pointsEarnRateDescription?: string;
  instructionsLabel?: string;
  instructionsDescription?: string;
  partnerWebsiteLabel?: string;
  partnerWebsiteUrl?: string;
  informationalWebsiteLabel?: string;
  informationalWebsiteUrl?: string;
  acctCreationWebsiteLabel?: string;
  acctCreationUrl?: string;
  termsAndConditionsLabel?: string;
  termsAndConditionsUrl?: string;
}

export interface EarnPartnerCategory {
  id: Id;
  name: string;
  /** Where its tab stands. */
  order: number;
}

export interface EarnPartnerTab {
  id: Id;
  label: string;
  emptyMessage: string;
  order?: number;
}

/** What links a member's account with a partner. */
export interface LinkRequest {
  earnPartnerId: Id;
  accountNumber: string;
}

interface Place {
  value: string;
  label: string;
}

export interface CatalogProduct {
  id: Id;
  productName?: string;
  /** Stands for a missing `productName`. */
  name?: string;
  brandName?: string;
  /** The name of its category. */
  category?: string;
  isFeatured?: number;
  pointsRequired?: Amount;
  requireAddress?: boolean;
  /** HTML */
  description?: string | null;
  /** HTML */
  disclaimer?: string | null;
  largeImageUrl?: string;
  smallImageUrl?: string;
  /** Where it is sent to. */
  country?: Place | null;
  regions?: Place[] | null;
}

export interface CatalogCategory {
  id: Id;
  name?: string;
}

/** A code or a link that the reward is used with. */
export interface Credential {
  label?: string;
  value?: string | null;
  /** "url" for an address. */
  type?: string;
}

export interface ShippingAddress {
  firstName?: string;
  lastName?: string;
  contactName?: string;
  address1?: string;
  address2?: string;
  city?: string;
  region?: string;
  country?: string;
  postalCode?: string;
  phone?: string;
  [field: string]: unknown;
}

export interface RewardOrder {
  id: Id;
  pointsRedeemed?: number;
  productName?: string;
  largeImageUrl?: string;
  smallImageUrl?: string;
  status?: string;
  /** Unix seconds. */
  timestampCreated?: number;
  /** HTML */
  instruction?: string | null;
  /** Lies in the phone's key chain, not among the saved state. */
  credentials?: Credential[] | null;
  address?: ShippingAddress | null;
}

export interface RewardTransaction {
  id: Id;
  /** One of `TRANSACTION_TYPES`. */
  type?: string;
  /** The order or the achievement that it is about. */
  linkId?: Id;
  description?: string;
  points?: number;
  /** Unix seconds. */
  timestampIssued?: number;
  status?: string;
  imageUrl?: string;
}

export interface OrderRequest {
  /** Of a fresh sign-on, where the programme asks for one. */
  token: string;
  address?: ShippingAddress;
  productId: Id;
  quantity: number;
}

/** A page as the platform answers it. */
export interface Page<T> {
  data: T[];
  total: number;
}

interface Records<T> {
  items: Record<string, T>;
  ids: Id[];
}

export interface RecordList<T> extends Records<T> {
  /** The platform's count. */
  total: number;
}

export type ProductCategories = Record<string, Id[]>;

export interface RewardsState {
  isRewardsEnabled: boolean;
  isBadgesEnabled: boolean;
  rewards: RewardsSummary;
  redemptionSession: {
    token: string;
    /** The order just placed; "" and 0 both mean none. */
    orderId: Id;
  };
  products: RecordList<CatalogProduct> & {
    featured: Id[];
    /** A few picks, kept until the member signs out. */
    randomIds: Id[];
    /** Ids by the name of the category. */
    categories: ProductCategories;
  };
  rewardsCategories: { items: Record<string, CatalogCategory>; total: number };
  heros: { items: CatalogProduct[]; total: number };
  transactions: RecordList<RewardTransaction>;
  orders: RecordList<RewardOrder>;
  achievements: Records<Achievement> & {
    earned: Id[];
    inProgress: Id[];
    upcoming: Records<Achievement>;
  };
  levels: UserLevels;
  shippingAddress: ShippingAddress;
  earnPartners: RecordList<EarnPartner>;
  earnPartnersCategories: EarnPartnerCategory[];
}

declare module '@/core/state' {
  interface AppState {
    rewards: RewardsState;
  }
  interface Features {
    rewards: typeof import('./index');
  }
}
