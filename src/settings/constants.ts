import dayjs from 'dayjs';

import { DEFAULT_ICON_CATEGORY as LEAF, getIconCategories, mirror } from '@/core/constants';
import { baseColors, baseIconColors, type IconColors } from '@/theme';

export const NAME = 'settings';
export const NOT_PERSISTED = false;

/** The areas in which members can hide, and the places that tell of what others see. */
export const PRIVACY_SLUGS = Object.freeze({
  COMMUNITIES: 'communities_participation',
  SEARCH_RESULTS: 'private_search',
  CHALLENGES: 'challenges_participation',
  EVENTS: 'events_participation',
  MAIN_LEADERBOARD: 'main_leaderboard',
  CHALLENGE_LEADERBOARD: 'challenge_leaderboard',
  THUMBS_UP_MODAL: 'thumbs_up_modal',
  COMMENT_TO_ACTION: 'comment_to_action_info_title',
  NEW_POST_INFO: 'new_post_info_title',
  CHALLENGE_TEAMS: 'challenge_teams',
  WEEKLY_EMAIL: 'weekly_email',
  COMPANY_WIDE: 'company_wide',
  MARKETING_COMM: 'marketing_comm',
  PARTNER_MARKETING_COMM: 'partner_marketing_comm',
} as const);

/** The keys of a place's texts: those of a notice, of a tooltip or of an information modal. */
export interface PrivacyTexts {
  /** While the member is visible; `messageOff` while they are hidden. */
  messageOn?: string;
  messageOff?: string;
  tooltipTitle?: string;
  tooltipSubtitle?: string;
  tooltipMessage?: string;
  infoTitle?: string;
  infoText?: string;
  infoTextSecondLine?: string;
  infoButton?: string;
  infoIcon?: string;
}

const notice = (name: string): PrivacyTexts => ({
  messageOn: `${name}PrivacySettingsMessageOn`,
  messageOff: `${name}PrivacySettingsMessageOff`,
});

export const PRIVACY_SLUGS_CONFIG: Readonly<Record<string, PrivacyTexts | undefined>> =
  Object.freeze({
    [PRIVACY_SLUGS.SEARCH_RESULTS]: notice('onboardingFamily'),
    [PRIVACY_SLUGS.CHALLENGES]: notice('challengeParticipation'),
    [PRIVACY_SLUGS.COMMUNITIES]: notice('communityParticipation'),
    [PRIVACY_SLUGS.EVENTS]: notice('eventParticipation'),
    [PRIVACY_SLUGS.MAIN_LEADERBOARD]: notice('mainLeaderboard'),
    [PRIVACY_SLUGS.CHALLENGE_LEADERBOARD]: notice('challengeLeaderboard'),
    [PRIVACY_SLUGS.THUMBS_UP_MODAL]: {
      infoTitle: 'thumbsUpConfirmationTitle',
      infoText: 'thumbsUpConfirmationDescriptionline1',
      infoTextSecondLine: 'thumbsUpConfirmationDescriptionline2',
      infoButton: 'thumbsUpConfirmationButtonOk',
      infoIcon: 'thumbs-up',
    },
    [PRIVACY_SLUGS.COMMENT_TO_ACTION]: {
      tooltipTitle: 'commentToActionInfoTitle',
      tooltipMessage: 'commentToActionMessage',
    },
    [PRIVACY_SLUGS.NEW_POST_INFO]: {
      tooltipTitle: 'postToActionTitle',
      tooltipSubtitle: 'postToActionMessageLine1',
      tooltipMessage: 'postToActionMessageLine2',
    },
    [PRIVACY_SLUGS.CHALLENGE_TEAMS]: { messageOn: 'joinCreateTeamPrivacyDisclaimer' },
  });

/** The keys speak of the privacy, their texts of the visibility: who is private reads "Off". */
export const PRIVACY_ON_OFF_TITLES = Object.freeze({ ON: 'privacyOn', OFF: 'privacyOff' } as const);
export const PRIVACY_ON_OFF_ICONS = Object.freeze({ OFF: 'eye', ON: 'eye-slash' } as const);

/** The earliest and the latest date of birth on offer, as of the app's start. */
export const MIN_DATE = dayjs().subtract(110, 'year').format();
export const MAX_DATE = dayjs().subtract(18, 'year').format();

/** The keys of the profile's fields, in the state and on the wire. */
export const STATE_KEYS = mirror(
  'gender',
  'waistCircumferenceInches',
  'hipCircumferenceInches',
  'heightInches',
  'waistInches',
  'weightLbs',
  'dateOfBirth',
  'firstName',
  'preferredName',
  'bloodPressureHg',
  'bloodPressureMm',
  'bloodCholesterol',
  'bloodGlucose',
  'lowDensityLipoprotein',
  'highDensityLipoprotein',
  'triglycerides',
  'restingHeartRate',
  'percentageBodyFat',
  'userPreferredHeightUnit',
  'userPreferredWeightUnit',
  'userPreferredWaistUnit',
  'heightValue',
  'feetValue',
  'waistValue',
  'weightValue',
  'waist',
  'weight',
);

type BaseRow = {
  stateKey: keyof typeof STATE_KEYS;
  name: string;
  unit: string;
  minimum?: number;
  maximum?: number;
};

const measured = (
  stateKey: BaseRow['stateKey'],
  unit: string,
  maximum = 999,
  { name = stateKey as string, minimum = 0 } = {},
): BaseRow => ({ stateKey, name, unit, minimum, maximum });

/** The biometric fields in their order; `unit` is the one in which a field opens. */
export const bioMetricsBase: readonly BaseRow[] = Object.freeze([
  measured('bloodPressureHg', 'mmHg'),
  measured('bloodPressureMm', 'mmHg'),
  measured('bloodCholesterol', 'mmol/L'),
  measured('bloodGlucose', 'mmol/L'),
  measured('lowDensityLipoprotein', 'mmol/L', 999, { name: 'ldl' }),
  measured('highDensityLipoprotein', 'mmol/L', 999, { name: 'hdl' }),
  measured('triglycerides', 'mmol/L'),
  measured('restingHeartRate', 'beat/min', 120, { minimum: 40 }),
  measured('percentageBodyFat', '%', 99),
  // The range of a waist depends on its unit.
  { stateKey: 'waistCircumferenceInches', name: 'waistCircumference', unit: 'inches' },
  measured('hipCircumferenceInches', 'inches', 999, { name: 'hipCircumference' }),
]);

/** The personal fields in their order. */
export const personalBase = Object.freeze([
  {
    stateKey: STATE_KEYS.gender,
    name: 'Gender',
    enum: ['gender_male', 'gender_female', 'gender_non_binary', 'gender_rather_not_say'],
  },
  {
    stateKey: STATE_KEYS.dateOfBirth,
    name: 'date_of_birth',
    minimum: MIN_DATE,
    maximum: MAX_DATE,
  },
  { stateKey: STATE_KEYS.heightInches, name: 'Height', minimum: 23, maximum: 108 },
  { stateKey: STATE_KEYS.weightLbs, name: 'weight' },
] as const);

export const INPUT_MAX_LENGTH = 2000;
export const NUMBER_INPUT_MAX_LENGTH = 3;

export const LIST_ITEM_TYPES = mirror('faq', 'feedback', 'help', 'policy', 'terms');
export const NOTIFICATIONS_SETTINGS_TABS = mirror('notifications', 'emails');
export const EDITOR_TABS = mirror('personal', 'interests', 'objectives', 'biometrics');
export const PROFILE_TABS = mirror('profile', 'stats', 'wellbeing', 'health_score');
export const SETTINGS_TABS = mirror(
  'account',
  'notifications',
  'privacy',
  'findFriendsAndFamily',
  'feedback',
  'getHelp',
  'legal',
  'changePassword',
  'linkAccounts',
  'goalSmartMode',
);

/** Icons of the settings' rows. */
export const ICONS = Object.freeze({
  bell: 'bell',
  update: 'download',
  feedback: 'comments-alt',
  help: 'life-ring',
  legal: 'briefcase',
  password: 'key',
  userCircle: 'user-circle',
  badge: 'id-badge',
  userPlus: 'user-plus',
  privacy: 'key',
  eye: 'eye',
  bolt: 'bolt',
  user: 'user',
} as const);

/** The categories of wellbeing. */
export const SLUGS = ['move', 'eat', 'feel'] as const;
export const HEALTH_SCORE_SLUGS = Object.freeze({ move: 'move', overall: 'overall' } as const);
/** The bands of a score. */
export const HEALTH_SCORES = Object.freeze({
  excellent: 'excellent',
  veryGood: 'very_good',
  good: 'good',
  fair: 'fair',
  poor: 'poor',
} as const);
/** Where the score went between the two newest runs of the survey. */
export const SCORE_STATUSES = Object.freeze({
  dec: { id: 'dec', color: baseColors.danger },
  inc: { id: 'inc', color: baseColors.success },
  nan: { id: 'nan', color: baseColors.warn },
} as const);

export interface CategoryColors extends IconColors {
  iconNameFromCategory?: string;
  mainColor?: string;
  iconColor?: string;
  isExtended?: boolean;
}

const extend = (colors: IconColors, iconName: string): CategoryColors => ({
  ...colors,
  iconName,
  iconNameFromCategory: colors.iconName,
  mainColor: colors.bgr,
  iconColor: colors.icon,
  isExtended: true,
});

/** Icon colours by category; the three of wellbeing have icons of their own. */
export const CATEGORIES = getIconCategories<CategoryColors>({
  ...baseIconColors,
  eat: extend(baseIconColors.eat, 'Eat'),
  move: extend(baseIconColors.move, 'Move'),
  mind: extend(baseIconColors.mind, 'Mind'),
});
export const DEFAULT_ICON_CATEGORY: IconColors = { ...LEAF, icon: baseColors.white };
