import dayjs from 'dayjs';

import { t } from '@/i18n';

export const NAME = 'onboarding';
export const NOT_PERSISTED = false;

/** The steps by the slugs of the platform's tasks. In which order they come is the platform's to say. */
export const FLOW_STEPS = Object.freeze({
  welcomeUser: 'welcome_user',
  completeProfile: 'complete_profile',
  taskTracked: 'task_tracked',
  levelBreakdown: 'level_breakdown',
  rewards: 'rewards',
  appsDevicesInfo: 'apps_devices_info',
  appsDevices: 'apps_devices',
  appsDevicesPlatform: 'apps_devices_platform',
  chooseGoal: 'choose_a_goal',
  personalizeInfo: 'personalize_info',
  interests: 'interests',
  healthTopics: 'health_topics',
  healthObjectives: 'health_objectives',
  healthSurveyInfo: 'health_survey_info',
  healthSurvey: 'health_survey',
  healthSurveyResults: 'health_survey_results',
  recommendedGoals: 'recommended_goals',
  eapIntro: 'eap_intro',
  eapSurvey: 'eap_survey',
  eapContact: 'eap_contact',
  notifications: 'notifications',
} as const);

/** The first pages of the groups: there is nothing to do on them, so they never count as done. */
export const INTRO_STEPS: string[] = [
  FLOW_STEPS.welcomeUser,
  FLOW_STEPS.appsDevicesInfo,
  FLOW_STEPS.personalizeInfo,
  FLOW_STEPS.healthSurveyInfo,
  FLOW_STEPS.eapIntro,
];
export const INTRO_STEPS_WITH_NOTIFICATIONS: string[] = [...INTRO_STEPS, FLOW_STEPS.notifications];
export const PERSONALIZE_STEPS: string[] = [
  FLOW_STEPS.interests,
  FLOW_STEPS.healthTopics,
  FLOW_STEPS.healthObjectives,
];
export const HEALTH_SURVEY_STEPS: string[] = [
  FLOW_STEPS.healthSurvey,
  FLOW_STEPS.healthSurveyResults,
];
export const EAP_STEPS: string[] = [
  FLOW_STEPS.eapIntro,
  FLOW_STEPS.eapSurvey,
  FLOW_STEPS.eapContact,
];
/** Done together when a device is connected outside the walk. */
export const APPS_DEVICES_STEPS: string[] = [
  FLOW_STEPS.appsDevicesInfo,
  FLOW_STEPS.appsDevicesPlatform,
  FLOW_STEPS.appsDevices,
];

export const SAMPLE_TASK_SCREENS = Object.freeze({
  welcomeUser: 'welcome_user',
  completeProfile: 'complete_profile',
  taskTracked: 'task_tracked',
  levelBreakdown: 'level_breakdown',
  rewards: 'rewards',
  sampleTask: 'sample_tasks',
} as const);

// Slugs of groups.
export const SAMPLE_TASK = 'sample_task';
export const APPS_AND_DEVICES = 'apps_and_devices';
export const PERSONALIZE = 'personalize';
export const EAP = 'eap';
// Slugs of tasks; the survey's first one also names its group.
export const HEALTH_SURVEY = 'health_survey';
export const HEALTH_SURVEY_INFO = 'health_survey_info';
export const HEALTH_SURVEY_RESULTS = 'health_survey_results';
export const RECOMMENDED_GOALS = 'recommended_goals';

/** What the parts of the walk are called in the analytics; start times are kept under these names. */
export const FIREBASE_NAMES = Object.freeze({
  health_survey: 'HRA',
  apps_and_devices: 'Wearables',
  notifications: 'Notifications',
  personalize: 'Personalize',
  setGoals: 'SetGoals',
} as const);

/** Slugs of the achievements by which the insurer pays for a group, or for a first goal. */
export const FWP_ITEMS = Object.freeze({
  apps_devices: 'registerdevice',
  personalize: 'chooseinterest',
  health_survey: 'health-survey-complete',
  join_goal: 'joinrecommendedgoal',
} as const);

export const SURVEY_IDS = Object.freeze({ vitalStats: 'vital_stats' } as const);
export const SURVEY_QUESTIONS_TYPES = Object.freeze({
  choice: 'choice',
  numeric: 'numeric',
  /** The vital stats page. */
  custom: 'custom',
  intro: 'intro',
} as const);
/** Questions by whose titles guidelines are offered. */
export const QUESTION_TITLES = Object.freeze({
  timeSitting: 'Time Sitting',
  activityLevel: 'Activity Level',
} as const);

export const GENDER_VALUES = () => [
  { label: t('gender_male'), id: 'm' },
  { label: t('gender_female'), id: 'f' },
  { label: t('gender_non_binary'), id: 'o' },
  { label: t('gender_rather_not_say'), id: '-' },
];

/** Fields of the vital stats: what the platform holds, and what the page's inputs hold. */
export const VITAL_STATS = Object.freeze({
  gender: 'gender',
  heightInches: 'heightInches',
  waistInches: 'waistInches',
  weightLbs: 'weightLbs',
  dateOfBirth: 'dateOfBirth',
  userPreferredHeightUnit: 'userPreferredHeightUnit',
  userPreferredWeightUnit: 'userPreferredWeightUnit',
  userPreferredWaistUnit: 'userPreferredWaistUnit',
  heightValue: 'heightValue',
  feetValue: 'feetValue',
  waistValue: 'waistValue',
  weightValue: 'weightValue',
} as const);

/** Between these days a member was born. */
export const MIN_DATE = dayjs().subtract(110, 'year').toDate();
export const MAX_DATE = dayjs().subtract(18, 'year').toDate();

// Units of body measurements, as the platform names them.
export const INCHES = 'inches';
export const IN = 'in';
export const IN_IM = 'in/im';
export const CM = 'cm';
export const LBS = 'lbs';
export const KG = 'kg';
export const FT = 'ft';
/** What the switches of the unit fields go through. */
export const UNIT_OPTIONS = Object.freeze({
  HEIGHT: [INCHES, CM],
  HEIGHT_FT: [FT, CM],
  HEIGHT_IN: [IN, CM],
  WEIGHT: [LBS, KG],
  WAIST: [INCHES, CM],
  WAIST_IN: [IN, CM],
});
