import { mirror } from '@/core/constants';
import { spacing } from '@/theme';

export const NAME = 'challenges';
export const NOT_PERSISTED = true;

export const CHALLENGE_TYPES = mirror('goal', 'competition');
export const FREQUENCY = mirror('daily', 'weekly', 'monthly', 'total', 'none', 'overall');
/** Who takes part in a challenge. */
export const CHALLENGE_ENTITY_TYPES = mirror(
  'user',
  'group',
  'company',
  'partner',
  'department',
  'region',
  'program',
);
export const CHALLENGE_SUBENTITY_TYPES = mirror('userTeam', 'companyTeam');
/** The `requirement` sent with a new challenge: combo for goals, all for competitions. */
export const CHALLENGE_REQUIREMENTS = mirror('combo', 'all');
/** Values of `unit_type` in a challenge's activity details. */
export const UNIT_TYPES = Object.freeze({
  category: 'activity_category',
  unit: 'activity_unit',
} as const);
/** Values of `type` in a challenge's eligible activities, compared in lower case. */
export const ELIGABLE_ACTIVITY_TYPES = mirror('category', 'unit');
export const SCORE_DISPLAY_TYPES = Object.freeze({
  percentage: 'Percentage',
  score: 'Score',
  averageScore: 'Average score',
} as const);
/** Entity types that make a challenge a company challenge. */
export const COMPANY_ENTITIES: string[] = ['company', 'department', 'region'];
export const CHALLENGES_CAROUSEL_TYPES = mirror('programCompetitions', 'competitions', 'goals');
/** The two shapes in which a goal's targets are sent. */
export const FORMAT_GOALS_TYPES = mirror('activityQuantity', 'categoryQuantity');

/** Keys of the slice's lists; ON_AND_UPCOMING alone names no list but a tab. */
export const DISPLAY_TYPES = Object.freeze({
  UNCOMPLETED_CAROUSEL: 'uncompletedCarousel',
  COMPLETED_CAROUSEL: 'completedCarousel',
  INVITATIONS: 'invites',
  ATTENDED: 'attending',
  RECOMMENDED: 'recommended',
  RECENT: 'recent',
  ALL: 'all',
  COMPANY: 'company',
  COMPLETED: 'completed',
  BONUS: 'bonus',
  ON_AND_UPCOMING: 'onAndUpcoming',
  USER: 'user',
} as const);
export const FEATURED_CHALLENGES = 'featuredChallenges';

/** The most personal goals that a member holds at once. */
export const MAX_PERSONAL_GOALS = 3;
export const PROGRESS_SQUARE_SIZE = 40;
/** The time filter of activity logs when the company has none named `TIME_FILTER_4_MONTHS`. */
export const DEFAULT_TIME_ID = 4;
export const TIME_FILTER_4_MONTHS = '4 Months';
export const ITEMS_PER_SLIDE = 3;
/** Activities that a card names before it says how many more there are. */
export const MAX_CARD_DISPLAY_ACTIVITIES = 2;
export const GOAL_CARD_HEIGHT_MOBILE = 320;

/** The `inputDevice` of logs that a connected app or device supplied. */
export const AUTOMATICALLY_TRACKED_ACTIVITY_INPUT_DEVICE = 'OpenAPI';
export const DAYS = 'days';
export const POINTS = 'pts';
/** The short name of a points currency that is not called points. */
export const CREDITS = 'cr';
export const UNIT_POINTS = 'points';
/** The field of a day's grouped logs that holds the quantity of units, beside `points`. */
export const UNIT_QUANTITY = 'unitQuantity';

/** Singular unit names for a daily average of 1; other units keep their name. */
export const SINGLE_DAILY_AVERAGE_UNIT_TYPES: Readonly<Record<string, string | undefined>> = {
  reps: 'rep',
  laps: 'lap',
  secs: 'sec',
  days: 'day',
  meals: 'meal',
  steps: 'step',
  fights: 'fight',
  snacks: 'snack',
  visits: 'visit',
  glasses: 'glass',
  actions: 'action',
  servings: 'serving',
};

// Storage keys of marks that other screens leave for the next one.
export const IS_ABOUT_TAB = 'isAboutTab';
export const IS_TEAM_TAB = 'isTeamTab';
export const SELECTED_FILTER = 'selectedFilter';
export const SHOULD_REMEMBER_FILTER = 'shouldRememberFilter';

/** The fields of activity units and logs that a search text is matched against. */
export const ACTIVITIES_SEARCH_KEYS = ['activityName', 'unitName'] as const;
export const ONBOARDING_GOALS: string[] = [
  'Just keep swimming!',
  'Run, Forrest, Run!',
  'Relax with some yoga',
];

export const CREATE_CHALLENGE_STEPS = {
  solo: 'solo',
  entity: 'entity',
  type: 'type',
  teamSize: 'teamSize',
  company: 'company',
  department: 'department',
  region: 'region',
  frequency: 'frequency',
  unitType: 'unitType',
  category: 'category',
  categoryQuantity: 'categoryQuantity',
  activities: 'activities',
  date: 'date',
  image: 'image',
  finalize: 'finalize',
  personalGoal: 'personalGoal',
  additional: 'additional',
} as const;
/** The choices of the creation wizard and its two endings, discard and created. */
export const CREATE_CHALLENGE_ITEM_IDS = mirror(
  'me',
  'others',
  'one',
  'team',
  'company',
  'goal',
  'competition',
  'teamSize',
  'companyChallengeSelected',
  'department',
  'departmentSelected',
  'region',
  'regionSelected',
  'frequency',
  'category',
  'activities',
  'categorySelected',
  'categoryQuantity',
  'categoryCompetitionSelected',
  'activitiesSelected',
  'date',
  'image',
  'finalize',
  'personalGoal',
  'discard',
  'created',
);
/** Fresh fragments with which the creation of a challenge begins. */
export const CREATE_CHALLENGE_DEFAULT_PROPS = {
  personalGoal: () => ({ solo: 1, entity: 'user', type: 'goal', requirement: 'combo', public: 0 }),
  type: (id: number | string) => ({
    solo: 0,
    public: 0,
    entity: 'user',
    subentity: undefined,
    challengees: [{ id }],
  }),
  teamSize: () => ({
    solo: 0,
    public: 1,
    entity: 'group',
    subentity: 'userTeam',
    challengees: [] as { id: number | string }[],
  }),
  companyMembers: () => ({ solo: 0, public: 1, entity: 'company' }),
  companyMembersTeams: () => ({ solo: 0, public: 1, entity: 'group', subentity: 'companyTeam' }),
};

/** The kinds of the progress circle. */
export const TYPES = mirror('regular', 'small', 'achieved', 'spanish');
export const CIRCLE_SIZES = { regular: 112, small: 84, achieved: 80, spanish: 116 } as const;
const OVERALL_CIRCLE = {
  circleMaxSize: 220,
  circleRingWidth: spacing.s0,
  iconSize: 16,
  percentageFont: 'lgBold',
  descriptionFont: 'smRegular',
} as const;
/**
 * The preset of each kind. It serves English; every other language takes the `spanish` one, whose
 * circle has room for longer words. `description` is the translation key of the caption.
 */
export const COMMON_PROPS = {
  regular: {
    circleSize: CIRCLE_SIZES.regular,
    circleMaxSize: 120,
    circleRingWidth: spacing.s0,
    iconSize: 20,
    percentageFont: 'xlBold',
    descriptionFont: 'xsRegular',
    description: 'completed',
  },
  small: {
    ...OVERALL_CIRCLE,
    circleSize: CIRCLE_SIZES.small,
    description: 'CompletedOverall',
  },
  achieved: { ...OVERALL_CIRCLE, circleSize: CIRCLE_SIZES.achieved, description: 'achieved' },
  spanish: { ...OVERALL_CIRCLE, circleSize: CIRCLE_SIZES.spanish, description: 'achieved' },
} as const;

export const CHALLENGE_CARD_HEADER_ITEMS_SIZES = {
  UPCOMING_CHALLENGE_IMAGE_HEIGHT: 180,
  FEATURED_CHALLENGE_IMAGE_HEIGHT: 150,
  ACTIVE_CHALLENGE_IMAGE_HEIGHT: 100,
  ENDED_CHALLENGE_IMAGE_HEIGHT: 50,
  TAVLIN_BRAND_ICON_HEIGHT: 12,
  TAVLIN_BRAND_ICON_WIDTH: 17,
  RIGHT_ARROW_ICON_HEIGHT: 17,
  RIGHT_ARROW_ICON_WIDTH: 10,
  FLAG_ICON_SIZE: 14,
  GRAPHIC_SIZE: 20,
} as const;
