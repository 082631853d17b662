/*
 * Gathers the fixed values that the app's modules share, and passes on some from the editions,
 * requests and routes modules so that they can be imported from here. Tables marked "as const" are
 * fixed for the type checker only, while those made by mirror or Object.freeze also refuse changes
 * at run time. The platform and edition flags, the default date and the icon colours are worked
 * out once, when the module loads, and stay the same until the app restarts.
 */
import dayjs from 'dayjs';

import { Platform } from '@/platform/os';
import { baseColors, baseIconColors, type IconColors, type IconGroup } from '@/theme';

import { BUILD, BUILDS } from './editions';

export { BUILD, BUILDS } from './editions';
export { API_CALL_STATES, TOAST_TYPES } from './requests';
export { ROUTES } from './routes';

export const NAME = 'core';
export const NOT_PERSISTED = true;
export const CHILD_NAMES = {
  toasts: 'toasts',
  loading: 'loading',
  error: 'error',
  general: 'general',
} as const;

/**
 * Compares the edition once at load, so code can test a plain boolean instead of comparing BUILD
 * again.
 */
export const IS_FERNWISE = BUILD === BUILDS.myfernwise;
export const KEYBOARD_TYPES = { ascii: 'ascii-capable', default: 'default' } as const;
/**
 * The Fernwise edition asks for the ASCII keyboard in name fields; other editions take the
 * platform's default one.
 */
export const NAME_KEYBOARD_TYPE = IS_FERNWISE ? KEYBOARD_TYPES.ascii : KEYBOARD_TYPES.default;

export const PLATFORMS = { android: 'android', ios: 'ios', web: 'web' } as const;
export const PLATFORMS_GENERAL = { mobile: 'mobile', web: 'web' } as const;
export const isAndroid = Platform.OS === PLATFORMS.android;
export const STATUS_BAR_STYLE = { LIGHT: 'light-content', DARK: 'dark-content' } as const;

/**
 * Passed as the second argument of getBaseUrl, where the name tells more than a bare true would.
 */
export const USE_V2_API = true;
export const NOT_IMPLEMENTED_MESSAGE = 'not implemented yet';

// Times, in milliseconds where nothing else is said.
/** In seconds. */
export const TOAST_LIVE_TIME = 5;
/**
 * The same span as TOAST_LIVE_TIME, 5 seconds being 5000 milliseconds; the two are separate
 * literals, so a change to one has to be made in the other.
 */
export const TOAST_LIVE_MS_TIME = 5000;
export const NEXT_SNACK_TIMEOUT = 200;
export const DELAY_100 = 100;
export const HEADER_TRANSITION_DURATION = 300;
export const SKELETON_ANIMATION_DELAY = 4000;
export const CHALLENGE_REFRESH_DELAY_FAST = 3500;
export const CHALLENGE_REFRESH_DELAY_SLOW = 13000;
export const UPGRADE_MODAL_REPEAT = 1000;
export const UPGRADE_MODAL_RESET = 5000;
export const APP_RATING_DELAY = 5000;
export const SEARCH_INPUT_DELAY = 500;
export const ALERT_TIMEOUT = 500;
export const ALERT_TIMEOUT_LONG = 3000;
export const SURVICATE_DELAY = 5000;

export const MULTIPLE_INPUT_ROWS = 5;
export const UPLOAD_IMAGE_SIZE = 1280;
export const UPLOAD_IMAGE_QUALITY = 0.7;
export const MAX_SLIDES_COUNT = 10;
export const PARTICIPANTS_NUMBER_AVATARS = 5;
export const MEMBERS_MAX_COUNT = 10;
export const MAX_COUNT = 10;
export const MAX_COUNT_MORE = 25;
export const CREATE_ENTITY_MAX_NAME_LEN = 200;
export const SEARCH_MAX_LENGTH = 100;
/** An entry worth this many points asks the member to confirm it. */
export const WARNING_POINTS_NUMBER = 1200;

export const ENTITIES = {
  challenge: 'challenge',
  goal: 'goal',
  community: 'community',
  team: 'team',
  event: 'event',
  group: 'group',
} as const;

export const USER_ROLES = {
  USER: 'user',
  ADMIN: 'admin',
  PARTNER_ADMIN: 'partner-admin',
  MODERATOR: 'moderator',
  DEVELOPER: 'developer',
} as const;

export const FILTER_TYPES = {
  TIME_PERIODS: 'time_periods',
  STREAM_ITEMS: 'stream_items',
  SHARE_WITH: 'share_with',
  LEADERBOARD: 'leaderboard',
  ACTIVITES: 'activities',
} as const;

export const SHARE_WITH_REFERENCES = { onlyMe: 'me' } as const;
export const CHALLENGE_DURATION_REFERENCE = 'challenge-start';
export const HEALTH_KIT = 'healthKit';

/** A frozen table in which every value is its own key. */
export const mirror = <K extends string>(...keys: K[]) =>
  Object.freeze(Object.fromEntries(keys.map((key) => [key, key])) as { [P in K]: P });

/**
 * Each value equals its key, so CAROUSEL_ITEM_TYPES.EVENTS is 'EVENTS'. Renaming a key therefore
 * changes the value too, which matters wherever that string is compared with data from elsewhere.
 */
export const CAROUSEL_ITEM_TYPES = mirror(
  'CONTENT_LIBRARY',
  'COMMUNITIES',
  'EVENTS',
  'CHALLENGES',
  'PRODUCTS',
  'RESOURCES',
  'INVITES',
);
export const CAROUSEL_TYPES = mirror(
  'single',
  'multiple',
  'multipleForLibrary',
  'twoOnly',
  'threeOnly',
  'singleCenter',
  'goalsCarousel',
);
/**
 * ACTION_BUTTON is 0 and so falsy: compare with ===, since a plain truth test would take this type
 * for a missing one.
 */
export const LIST_OPTION_TYPES = {
  ACTION_BUTTON: 0,
  EXTERNAL_LINK_BUTTON: 1,
  ACTION_SHEET_BUTTON: 2,
  SWITCH_BUTTON: 3,
  ACTION_BUTTON_WITH_ITEM: 4,
} as const;
export const APP_STORE_REVIEW_STEPS = mirror('ENJOYING', 'FEEDBACK', 'APP_STORE');
/**
 * The tabs are numbered from 0 without gaps. FEEDS is falsy, so a check for "no tab" has to look
 * for undefined and not for a falsy value.
 */
export const APPTABS = { FEEDS: 0, EXPLORE: 1, BLANK: 2, NOTIFICATIONS: 3, ME: 4 } as const;
export const NEXT_BUTTON_ID = 'next';

/** Storage keys of selected tabs; five values are spelled with "Activetab". */
export const ENTITIES_ACTIVE_TAB = {
  APPS_DEVICES: 'AppsDevicesActiveTab',
  ACTIVITY_LOG: 'ActivityLogActiveTab',
  PERSONAL_GOALS: 'PersonalGoalsActiveTab',
  CONTENT: 'ContentActiveTab',
  EXPLORE_COMMUNITIES: 'ExploreCommunitiesActiveTab',
  EXPLORE_CHALLENGES: 'ExploreChallengesActiveTab',
  EXPLORE_EVENTS: 'ExploreEventsActiveTab',
  EARN_PARTNERS: 'EarnPartnersActiveTab',
  MY_ACHIEVEMENTS: 'MyAchievementsActivetab',
  REWARDS: 'RewardsActivetab',
  REWARDS_DETAILS: 'RewardsDetailsActivetab',
  PROFILE_EDITOR: 'ProfileEditorActivetab',
  SETTINGS: 'SettingsActiveTab',
  ME: 'MeActiveTab',
  SCORE: 'ScoreActiveTab',
} as const;

/** Header options that bring back the platform's own bottom shadow. */
export const DEFAULT_NAVBAR_BORDER = { headerShadowVisible: true };

export const CSS_CLASSES = {
  customCarousel: 'custom-carousel',
  slickActive: 'slick-active',
  modalBody: 'modal-body',
  modalBodyWithScrollbar: 'modal-body-with-scrollbar',
  rewards: 'rewards',
  dashboardTourTarget: 'dashboardTourTarget',
  goals: 'goals',
  exploreMenuItem: 'exploreMenuItem',
  meMenuItem: 'meMenuItem',
  addedFriendsTarget: 'addedFriendsTarget',
  datesSwiper: 'dates-swiper',
  disclaimerText: 'disclaimer-text',
  explore: 'explore',
  reactCalendar: 'reactCalendar',
  communities: 'communities',
} as const;

export const NAVIGATOR_EVENT_TYPES = mirror(
  'NavBarButtonPress',
  'DeepLink',
  'InAppDeepLink',
  'ScreenChangedEvent',
);
/**
 * Ids are compared as exact strings, so the spelling and the lower-case first letter are part of
 * the value.
 */
export const NAVIGATOR_EVENT_IDS = mirror(
  'didAppear',
  'willAppear',
  'willDisappear',
  'bottomTabReselected',
  'backPress',
);

/** Path fragments by which an incoming link is recognised. */
export const DEEP_URLS = {
  password_reset: 'password_reset',
  oauth: 'oauth',
  confirm_user: 'auth/confirm_user',
  link_corporate_account: 'auth/link_corporate_account',
  integrate: 'integrate/index',
  appsDevicesSuccess: 'apps-devices?status=',
  unsubscribeEmails: 'emails/unsubscribe',
} as const;

/** Inches per centimetre and pounds per kilogram in the range checks of body measurements. */
export const CM_TO_IN_DENOMINATOR = 0.394;
/**
 * Multiplying goes from metric to imperial, and dividing goes back: 70 kg give 154 pounds, and 180
 * cm times 0.394 give 70.92 inches. Both factors are rounded, so a value converted there and back
 * with finer factors can differ slightly at the edge of a range.
 */
export const KG_TO_LBS_DENOMINATOR = 2.2;
export const BRAND_COLOR = { LIGHT_SHADE: 92, DARK_SHADE: 16, SATURATION: 100 } as const;
export const LANGUAGES = { en: 'en', fr: 'fr', es: 'es' } as const;
export const SURVICATE_EVENTS = { TRACKED_ACTIVITY: 'trackedActivity' } as const;

/**
 * Patterns for dayjs, in which letter case matters: MM is the month and mm the minutes, HH counts
 * to 23 and h to 12. Some names mislead: dayFull gives the short weekday, "Tue", and dayFullString
 * the whole one, "Tuesday". The "Do" in monthFullDayStYearFull needs the advancedFormat plugin of
 * dayjs. The rating prompt stores its day in the full form and later parses it again, so changing
 * that pattern also affects dates already stored.
 */
export const DATE_FORMATS = Object.freeze({
  /** Also the form of plain days exchanged with the server. */
  full: 'YYYY-MM-DD',
  monthShort: 'MM',
  month: 'MMM',
  monthFull: 'MMMM',
  monthFullDayYearFull: 'MMMM DD, YYYY',
  monthFullDayStYearFull: 'MMMM, Do, YYYY',
  monthFullDayShortYearFull: 'MMMM D, YYYY',
  monthDayYearFull: 'MMM D, YYYY',
  monthDay: 'MMM D',
  monthFullDay: 'MMMM DD',
  monthFullDayShort: 'MMMM D',
  dayFull: 'ddd',
  dayFullString: 'dddd',
  day: 'DD',
  dayShort: 'D',
  dayFullMonthFullDay: 'ddd, MMMM DD',
  dayFullMonthDay: 'ddd, MMM D',
  twentyFourHoursTime: 'HH:mm:ss',
  twelveHoursTime: 'h:mm A',
  shortTime: 'h:mma',
  dayFullMonthPointFullDay: 'dddd, MMM. DD',
  monthYear: 'MMM YYYY',
  dayFullMonthFullYear: 'DD MMMM, YYYY',
  monthFullDayShortTime: 'MMMM DD @ h:mma • ',
  monthFullDayTwelveHoursTime: 'MMMM DD @ ha • ',
  fullSlash: 'YYYY/MM/DD',
});

/** What a date field offers when it holds no date. */
export const DEFAULT_DATE = dayjs().subtract(25, 'year');

/**
 * Several slugs share one group: cardio, strength and pump all take the colours of move. The
 * satisfies check rejects a group that the theme does not have, yet keeps the exact keys. A slug
 * missing here has no entry in the tables built from it, so a lookup gives undefined.
 */
const CATEGORY_GROUPS = {
  cardio: 'move',
  strength: 'move',
  pump: 'move',
  play: 'move',
  move: 'move',
  feel_good: 'mind',
  mental_health: 'mind',
  mind: 'mind',
  feel: 'mind',
  nourish: 'eat',
  eat: 'eat',
  breathe: 'breathe',
  multiple: 'company',
  company: 'company',
  department: 'company',
  region: 'company',
  program: 'program',
  users: 'users',
  leaf: 'leaf',
  clipboard: 'clipboard',
  goal: 'goal',
  challenge: 'challenge',
} satisfies Record<string, IconGroup>;

/** The icon colours of each activity or entity category, out of a set of colour groups. */
export const getIconCategories = <C extends IconColors>(
  colors: Record<IconGroup, C> = baseIconColors as Record<IconGroup, C>,
): Readonly<Record<string, C | undefined>> =>
  Object.freeze(
    Object.fromEntries(
      Object.entries(CATEGORY_GROUPS).map(([slug, group]) => [slug, colors[group]]),
    ),
  );

/**
 * Built once from the base colours. For another set of colours, call getIconCategories with it;
 * this table does not follow.
 */
export const ICON_CATEGORIES = getIconCategories();
/**
 * The fallback for categories without colours of their own. The lookup type allows undefined, and
 * the "!" rules that out only as long as CATEGORY_GROUPS keeps its leaf entry and the base colours
 * have that group.
 */
export const DEFAULT_ICON_CATEGORY = ICON_CATEGORIES.leaf!;

/** The icon at the right end of list rows. */
export const getChevronRight = (color: string = baseColors.grey50) => ({
  name: 'chevron-right',
  type: 'font-awesome',
  color,
});
