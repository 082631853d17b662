import type { Flag, Id } from '@/core/types';

import type { LIST_ITEM_TYPES, STATE_KEYS } from './constants';

/** A privacy notice that the member has put away. */
export interface PrivacyNotice {
  slug: string;
}

export interface NotificationSetting {
  notificationSettingTypeId: Id;
  value: Flag;
  label: string;
}

/** Whether the member gets a kind of e-mail. */
export interface EmailPreference {
  privacySettingTypeId: Id;
  value: Flag;
  label: string;
}

/** Whether others see the member in one area of the programme. */
export interface UserPrivacySetting {
  privacyTypeId: Id;
  slug: string;
  name: string;
  shortName: string;
  /** The section of the list that it belongs to. */
  group: string;
  /** Told while the member is visible; `descriptionOff` while they are hidden. */
  description: string;
  descriptionOff: string;
  /** The member is hidden. `value` says the same. */
  disabled?: Flag;
  value?: Flag;
}

/** A way to get help from the programme's partner, or to tell them something. */
export interface FeedbackOption {
  id: Id;
  type: keyof typeof LIST_ITEM_TYPES;
  slug: string;
  title: string;
  description?: string;
  placeholder?: string;
  url?: string;
}

export interface BiometricUnit {
  slug: string;
  name: string;
  /** Arithmetic in which "$x" stands for the value. */
  conversionFromDefault?: string;
  conversionToDefault?: string;
}

export type StateKey = keyof typeof STATE_KEYS;
type Value = string | number | null;

interface Entry {
  enabled?: boolean;
  required?: boolean;
  value?: Value;
}

export interface BiometricEntry extends Entry {
  preferredUnit?: string | null;
  /** The slug of the unit in which the platform keeps the value. */
  defaultUnit?: string;
  supportedUnits?: BiometricUnit[] | null;
}

/** A link beside the biometrics, such as to a place that measures them. */
export interface BiometricCustomComponent {
  title?: string;
  urlText?: string;
  url?: string;
  icon?: string;
  primaryColor?: string;
}

type BiometricEntries = Partial<Record<StateKey, BiometricEntry | null>> & {
  userPreferredWaistCircumferenceUnit?: { value?: string | null } | null;
};

/** The fields that the programme uses, in the answer itself or in its `items`. */
export type BiometricsAnswer = BiometricEntries & {
  items?: BiometricEntries;
  customComponent?: BiometricCustomComponent;
};

/** Every value in the platform's unit, by state key. */
export type BiometricsRequest = Partial<Record<StateKey, string>>;

export interface PersonalEntry extends Entry {
  readOnly?: boolean;
}

export type PersonalSettingsAnswer = Partial<
  Record<'gender' | 'dateOfBirth' | 'heightInches' | 'weightLbs', PersonalEntry | null>
> & {
  userPreferredHeightUnit?: { value?: string | null } | null;
  userPreferredWeightUnit?: { value?: string | null } | null;
  waistInches?: { value?: Value } | null;
};

export interface PersonalSettingsRequest {
  gender?: string | null;
  dateOfBirth?: string | null;
  heightInches?: number | null;
  weightLbs?: number | null;
  userPreferredHeightUnit: string;
  userPreferredWeightUnit: string;
  /** As it was read. */
  waistInches?: Value;
}

/** A field of a profile editor. */
export interface ProfileEditorField {
  stateKey: StateKey | 'lastName';
  /** The key of its label. */
  name: string;
  value?: Value;
  required?: boolean;
  /** Dates are bounded by their texts. */
  minimum?: number | string;
  maximum?: number | string;
  /** The keys of the values to choose from. */
  enum?: readonly string[];
  unit?: string;
  /** The feet of a height that is entered in feet and inches. */
  ftValue?: Value;
}

export interface BiometricField extends ProfileEditorField, BiometricEntry {
  stateKey: StateKey;
  required?: boolean;
  value?: Value;
  supportedUnits?: BiometricUnit[];
  /** The names of the supported units. */
  units?: string[];
}

export interface PersonalField extends ProfileEditorField {
  stateKey: StateKey;
  enabled?: boolean;
  readOnly?: boolean;
}

/** A switch of the member's company. */
export interface CompanyFeature {
  slug: string;
  enabled: boolean;
}

/** A rating of the wellbeing score or of something in the library. */
export interface FeedbackLogEntry {
  rating: string;
  feedback_slug: string;
  comments: string;
  app_version: string;
  device: string;
  metadata: string;
  // Of something in the library.
  contentId?: Id;
  linkId?: Id;
  contentTitle?: string;
  contentTags?: unknown;
  isVideo?: boolean;
}

/** Records by their ids, and the ids in the platform's order. */
export interface Listed<T> {
  items: Record<string, T>;
  ids: Id[];
}

export interface SettingsState {
  notificationSettings: Listed<NotificationSetting>;
  /** `userEmail` is known after a look by the link of an e-mail. */
  privacySettings: Listed<EmailPreference> & { userEmail?: string | null };
  currentUserPrivacySettings: Listed<UserPrivacySetting>;
  company_tasks: unknown[];
  company_features: CompanyFeature[];
  feedback_metadata: FeedbackOption[];
  biometrics: BiometricField[];
  biometricCustomComponent?: BiometricCustomComponent;
  personalSettings: PersonalField[];
  userPreferredHeightUnit: string;
  userPreferredWeightUnit: string;
  userPreferredWaistCircumferenceUnit: string;
  waistInchesValue?: Value;
  isHiddenPrivacyInformationText: PrivacyNotice[];
}

declare module '@/core/state' {
  interface AppState {
    settings: SettingsState;
  }
  interface Features {
    settings: typeof import('./index');
  }
}
