import type { BUILDS } from './editions';
import type { ErrorState, FailureState, LoadingState, Toast } from './requests';

/** Ids come as numbers and as texts: compare them as texts. */
export type Id = number | string;

/** A company switch travels as a boolean or as 1 and 0. */
export type Flag = boolean | 0 | 1 | '0' | '1' | null;

/** The signed-in member as GET "auth/current_user" sends it; fields are merged, never replaced. */
export interface CurrentUser {
  userId?: number;
  email?: string;
  avatarURL?: string;
  displayName?: string;
  preferredName?: string | null;
  firstName?: string;
  lastName?: string;
  firstNameDisplay?: string;
  lastNameDisplay?: string;
  role?: string;
  /** Written with "_" ("fr_CA"). */
  language?: string;
  customPoints?: { name?: string | null; unit?: string | null } | null;
  companyId?: number | null;
  companyName?: string | null;
  partnerId?: number | null;
  partnerName?: string | null;
  partnerSubdomain?: string | null;
  /** Unix seconds. */
  dateRegistered?: number;
  onboardingIncomplete?: Flag;
  firstSignIn?: Flag;
  isFriendsAndFamilyEnabled?: Flag;
  enhancedPrivacyInformationEnabled?: Flag;
  isHealthSurveyEnabled?: Flag;
  isSmartModeEnabled?: Flag;
  showTour?: Flag;
  bonusChallenges?: unknown;
  externalAccounts?: unknown;
  department?: string | null;
  points?: number;
  [field: string]: unknown;
}

export interface Filter {
  /** A number written as text. */
  filterId: string;
  filterType: string;
  isDefault: 0 | 1;
  referenceName?: string;
  name?: string;
  subFilters?: Filter[];
  [field: string]: unknown;
}

export interface GeneralState {
  filters: Record<string, Filter[]>;
  current_user: CurrentUser;
  preview: Record<string, unknown>;
  build: keyof typeof BUILDS;
  rememberMeEnabled: boolean;
  partnerSubdomain: string;
  pushNotificationsConfig: { senderID: string; platform: string };
  isWiderScreen: boolean;
  isOnline?: boolean;
  /** "YYYY-MM-DD" */
  lastRatingRequestDate: string | null;
  /** When the last signed-in data load began, in milliseconds. */
  initTime: number | null;
}

export interface CoreState {
  loading: LoadingState;
  error: ErrorState;
  failure: FailureState;
  toasts: Toast[];
  general: GeneralState;
}

declare module './state' {
  interface AppState {
    core: CoreState;
  }
}
