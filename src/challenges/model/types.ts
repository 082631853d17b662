import type { Id } from '@/core/types';
import type { DateText } from '@/core/utils/days';
import type {
  CHALLENGE_ENTITY_TYPES,
  CHALLENGE_SUBENTITY_TYPES,
  CHALLENGE_TYPES,
  CREATE_CHALLENGE_STEPS,
  DISPLAY_TYPES,
  FEATURED_CHALLENGES,
  SCORE_DISPLAY_TYPES,
  UNIT_TYPES,
} from './constants';

type ValueOf<T> = T[keyof T];

/** Readers compare these exactly with 1 or 0, so they stay numbers. */
export type NumberFlag = 0 | 1;
/** The texts "1" and "0", compared exactly. */
export type TextFlag = '0' | '1';
/** Read for truth alone. */
export type LooseFlag = boolean | NumberFlag;
/** The platform sends either; convert before arithmetic. */
export type NumberOrText = number | string;
/** Route parameters carry ids as text, records as numbers. */
export type { Id };
/** "YYYY-MM-DD", read as local midnight. */
export type { DateText };

export type ChallengeType = keyof typeof CHALLENGE_TYPES;
export type ChallengeEntityType = keyof typeof CHALLENGE_ENTITY_TYPES;
export type ChallengeSubentityType = keyof typeof CHALLENGE_SUBENTITY_TYPES;
/** The length of one period, or one period for the whole challenge. */
export type ChallengeFrequency = 'daily' | 'weekly' | 'monthly' | 'total';

/** A challenge or a personal goal, as served. Most loads leave out what does not apply. */
export interface Challenge {
  challengeId: number;
  challengeName: string;
  challengeInstruction?: string;
  challengeDescription?: string;
  challengeImageURL?: string;
  /** Of a goal; stands in for the icon of its category. */
  challengeIconURL?: string;
  /** When the record is a recommended goal shown as a challenge. */
  icon_url?: string;
  /** Names of what counts; one entry equal to its category's name means the whole category. */
  activities?: string[];

  challengeType: ChallengeType;
  challengeEntityType: ChallengeEntityType;
  challengeSubentityType?: ChallengeSubentityType;
  /** 1 = a personal goal. */
  isSolo: NumberFlag;
  /** The programme's challenge that this one was made from; null without one. */
  adminChallengeId: number | null;
  isBonusChallenge?: LooseFlag;
  isFeatured?: NumberFlag;
  isCreator?: LooseFlag;
  /** Set by the app on records of the recommended list, with numMembers and numEvents. */
  isRecommended?: boolean;
  numMembers?: number;
  numEvents?: number;
  challengePublic?: LooseFlag;

  isMember: NumberFlag;
  invitation?: ChallengeInvitation | null;
  isInvitation?: LooseFlag;
  /** The member took the ended challenge off the carousel. */
  isDismissed?: NumberFlag;
  /** The member hid the featured challenge. */
  isHidden?: NumberFlag;
  isNotificationShown?: LooseFlag;
  userEntity?: ChallengeUserEntity | null;
  minTeamMembers?: number;
  maxTeamMembers?: number;

  startDate: DateText;
  challengeDeadline: DateText;
  /** A code; members read what `frequencyToLabel` makes of it. */
  frequency: ChallengeFrequency;
  isEnded: NumberFlag;
  isCompleted: NumberFlag;
  isEndingToday?: LooseFlag;
  /** For how long an ended challenge still accepts tracking; the time stamp is in Unix seconds. */
  track_deadline?: { days_left: number; deadline_timestamp?: number } | null;
  /** Not zero for a restarting goal. */
  restartGoalTs?: NumberOrText | null;
  /** "none" for a goal that does not restart. */
  restartDay?: string;
  restartIndex?: number;
  /** A smart-mode goal when "1" or true. */
  smartMode?: string | boolean | number | null;
  /** The newest log that the platform has counted into the progress. */
  latest_activity_log_id?: NumberOrText | null;

  /** Teams, regions or departments. */
  participants?: ChallengeParticipant[];
  challengeParticipants?: ChallengeParticipant[];
  numChallengeParticipants?: NumberOrText;
  numPrivateChallengeParticipants?: NumberOrText;
  /** Who has reached the target of the current period. */
  participantsCompletedPeriod?: { total: NumberOrText; participants: ChallengeParticipant[] };

  activityUnitDetails?: ActivityUnitDetail[];
  activityUnitsIds?: Id[];
  eligibleActivities?: { type: string; name: string }[];
  /** The member's logs that count here, in the current restart period of a restarting goal. */
  userActivityLogs?: ActivityLogEntry[];
  recommendedTrackingApps?: TrackingApp[];
  progress?: ChallengeProgress;
  totalPeriods?: number;
  userTotalCompletedPeriods?: number;
  /** Completed periods in a row. */
  userCompletedPeriodsStreak?: number;
  dailyAverageAmount?: { value: number; unit: string } | null;

  potentialBonusPoints?: number;
  potentialBonusCurrency?: number;
  /** The bonus is awarded without a claim. */
  bonusAutoReward?: LooseFlag;
  achievedDoubleBonus?: LooseFlag;
  recommendedGoalsId?: Id | null;
}

export interface ChallengeInvitation {
  isInvited?: LooseFlag;
  /** The first is shown as the inviter. */
  invitedBy?: InvitingUser[];
  invitationId?: number;
  /** "group" for an invitation into a team. */
  entityType?: string;
  entityId?: Id;
  entityName?: string;
}

export interface InvitingUser {
  userId: number;
  invitationId?: number;
  preferredName?: string;
  firstName?: string;
  lastName?: string;
  imageURL?: string;
  /** "group" for an invitation into the inviter's team. */
  entityType?: string;
  entityId?: Id;
  entityName?: string;
  [field: string]: unknown;
}

/** What takes part for the member: the member, or the member's team. */
export interface ChallengeUserEntity {
  id: Id;
  entityType: string;
  numberOfUsers?: NumberOrText;
  entityId?: Id;
  name?: string;
  imageURL?: string;
}

/** A participant as avatars and rows show it; teams and companies carry an entityId. */
export interface ChallengeParticipant {
  entityId?: Id;
  id?: Id;
  name?: string;
  imageURL?: string;
  [field: string]: unknown;
}

export interface TrackingApp {
  vendorId?: number | string;
  vendor?: string;
  connected: boolean;
  displayName?: string;
  name: string;
}

export interface ChallengeProgress {
  /** Goals: percent of the whole target. Competitions: the member's points. */
  overallUserValue?: number;
  /** In points, of one period; of the whole challenge when its frequency is total. */
  overallPointsTargetValue?: number;
  currentPeriodValue?: number;
  currentPeriodPoints?: number;
  currentPeriodIndex?: number;
  currentPeriodStartDate?: DateText;
  currentPeriodEndDate?: DateText;
  periods?: ProgressPeriod[];
  /** The past restart periods, earliest first. */
  restartGoalPreviousPeriods?: Record<string, RestartPeriod>;
  /** Percent and points of the current restart period. */
  userPercentValue?: number;
  userPointsValue?: number;
  unitName?: string;
  rank?: number;
  overallUserTotalPercentage?: number;
  overallAverageValue?: number;
}

export interface ProgressPeriod {
  index: NumberOrText;
  /** Target points. */
  goal: NumberOrText;
  /** Percent of the goal. */
  value: number;
  /** The quantity of each unit, as text; "" reads as "0". */
  activities?: { unit_id: Id; value?: string }[];
  startDate: DateText;
  endDate: DateText;
  isCurrent?: LooseFlag;
}

export interface RestartPeriod {
  challengeId: number;
  startDate: DateText;
  endDate: DateText;
  /** Counted from 1; its presence tells a restart period from an ordinary one. */
  restartGoalPeriodIndex: number;
  totalPercentage: number;
  totalScore: NumberOrText;
  challengeTarget: number;
  userActivityLogs?: ActivityLogEntry[];
}

/** One unit or category that a challenge counts. */
export interface ActivityUnitDetail {
  /** Compared as text. */
  unit_id: Id;
  unit_type: ValueOf<typeof UNIT_TYPES>;
  /** "0": only connected devices track it. */
  show_in_tracker?: TextFlag;
  /** Per unit; absent for a category. */
  points?: NumberOrText;
  /** The target in points. */
  amount?: NumberOrText;
  target_quantity?: number;
  unit?: string;
  unit_singular?: string;
  activity_id?: NumberOrText;
  /** In lower case the category's slug, in every language. */
  activityCategory?: string;
}

interface ActivityVisibility {
  /** Offered for tracking by hand. */
  visible?: NumberFlag;
  visible_in_challenge_creation?: LooseFlag;
  visible_in_log?: LooseFlag;
}

/** The catalogue as served: units inside activities inside categories. */
export interface ServedActivityCategory {
  activityCategoryId: number;
  activityCategorySlug: string;
  activityCategoryDisplayName: string;
  activities: ServedActivity[];
}

export interface ServedActivity extends ActivityVisibility {
  activityId: number;
  activityName: string;
  activityUnits: ServedActivityUnit[];
}

export interface ServedActivityUnit {
  unitId: number;
  unitName: string;
  unitSingular?: string;
  /** Points per unit. */
  unitPoints: NumberOrText;
}

/** A category of the slice, with the ids of its activities. */
export interface ActivityCategory extends Omit<ServedActivityCategory, 'activities'> {
  activities: number[];
}

/** An activity of the slice, with the ids of its units. */
export interface CatalogueActivity extends Omit<ServedActivity, 'activityUnits'> {
  activityUnits: number[];
  activityCategorySlug: string;
}

/** A unit of the slice, with what it needs of its activity and category. */
export interface ActivityUnit extends ServedActivityUnit, ActivityVisibility {
  /** Equal to `unitId`. */
  activityUnitId: number;
  activityId: number;
  activityName: string;
  /** The category's display name. */
  activityCategory: string;
  activityCategorySlug: string;
}

/** One tracked quantity of one unit on one day. */
export interface ActivityLogEntry {
  /** Grows over time: the greatest id is the newest log. */
  activityLogId: number;
  date: DateText;
  quantity: number;
  points: number;
  pointsPerUnit: number;
  unit: string;
  activityUnitId: Id;
  activityId: Id;
  activityName: string;
  /** Compared as text with a category detail's `unit_id`. */
  categoryId: Id;
  /** In lower case the category's slug, in every language. */
  categoryName: string;
  /** "web" by hand, "OpenAPI" from a connected app or device. */
  inputDevice: string;
  vendorId?: string | null;
}

/** A copy of a log that reads like a catalogue unit, for editing beside units. */
export interface PreparedActivityLog extends Omit<ActivityLogEntry, 'quantity'> {
  quantity: string;
  unitPoints: number;
  unitName: string;
  activityCategory: string;
}

/**
 * One entry of a tracking: a copy of a catalogue unit, or of the prepared log that it replaces,
 * with `date` and `quantity` set. The whole copy is sent.
 */
export interface ActivityToTrack {
  activityUnitId: Id;
  activityId: Id;
  activityName: string;
  date: DateText;
  /** As the member typed it. */
  quantity: NumberOrText;
  unitId?: Id;
  unitName?: string;
  unitSingular?: string;
  unitPoints?: NumberOrText;
  /** Stands in where `unitPoints` is absent or 0. */
  points?: NumberOrText;
  /** The log that this entry replaces. */
  activityLogId?: number;
  activityCategory?: string;
  activityCategorySlug?: string;
  visible?: NumberFlag;
  visible_in_challenge_creation?: LooseFlag;
  visible_in_log?: LooseFlag;
}

export interface LeaderboardRecord {
  items?: LeaderboardEntry[];
  /** How the scores read. */
  displayUnit?: ValueOf<typeof SCORE_DISPLAY_TYPES>;
  contestantLabelDisplay?: string;
  /** Set by the app on the leaderboard of one challenge. */
  challengeId?: Id;
}

export interface LeaderboardEntry {
  rank: number;
  name: string;
  /** As shown: "1,234 pts" or "85%". */
  score: string;
  avatarURL?: string;
  /** 1 on the row of the member or the member's team. */
  isViewer: NumberFlag;
  itemEntityId: string;
  detailsDisplay?: { template: string; values: Record<string, string> };
}

export interface ChallengeTeam {
  /** Set by the app. */
  teamId: Id;
  /** By score, highest first; `deleted` 1 marks a former member. */
  challengers?: TeamChallenger[];
  entityName?: string;
  entityImageUrl?: string;
  creatorId?: string;
  [field: string]: unknown;
}

export interface TeamChallenger {
  id: string;
  score: number;
  deleted: NumberFlag;
  [field: string]: unknown;
}

/** A team, or a member, in the lists of a challenge's participants. */
export interface TeamEntry {
  /** Of a team; compared as text. */
  entityId?: Id;
  /** Of a user. */
  id?: Id;
  name?: string;
  imageURL?: string;
  userCount?: string;
  groupInfo?: TeamGroupInfo;
  [field: string]: unknown;
}

export interface TeamGroupInfo {
  /** A team without it has no free place. */
  maxTeamMembers?: NumberOrText;
  /** false when nobody invited the member into this team. */
  invitedBy?: false | { fullname: string; profile_image_url?: string };
  [field: string]: unknown;
}

/** A goal that the programme recommends, named by its `goalName` until it is set. */
export interface RecommendedGoal {
  goalName: string;
  recommendedGoalsId: Id;
  /** The order of starter goals. */
  starter?: number;
  categorySlug?: string;
  categoryName?: string;
  icon_url?: string;
  imageUrl?: string;
  description?: string;
  instruction?: string;
  /** In any case; "daily" when absent. */
  frequency?: string;
  duration?: number;
  durationUnits?: string;
  /** Set when the goal counts one unit, given by `units`; else it counts `category`. */
  activity?: LooseFlag | Id;
  units?: { id: Id; points: NumberOrText } | null;
  quantity?: number;
  category?: Id | null;
  /** Only the text "1" marks a bonus goal. */
  isBonusChallenge?: TextFlag;
  potentialBonusPoints?: number;
  potentialBonusCurrency?: number;
  bonusAutoReward?: LooseFlag;
  restartDay?: string;
  smartMode?: string | boolean | number | null;
}

/** One page of a list of challenges. */
export interface ChallengesPage {
  challenges: Challenge[];
  totalNumberOfChallenges: NumberOrText;
}

export type CreateChallengeStep = keyof typeof CREATE_CHALLENGE_STEPS;

/** A member, a department or a region that is to take part. */
export interface Challengee {
  id: Id;
}

/** The challenge being built: every step of the wizard adds its fields. */
export interface NewChallenge {
  name?: string;
  type?: string;
  entity?: string;
  subentity?: string;
  requirement?: string;
  frequency?: string;
  solo?: number;
  public?: number;
  challengeType?: string;
  challengees?: Challengee[];
  /** The whole category that counts, with the points that a goal asks for; none where activities do. */
  categoryQuantity?: { categoryId: Id; quantityPoints: NumberOrText }[];
  /** The activities that count; a competition's have no quantity. */
  activityQuantity?: { activityUnitId: Id; quantityUnits?: NumberOrText }[];
  /** The points that a goal asks for in each of its periods. */
  comboPoints?: number;
  start?: DateText;
  /** In days. */
  duration?: number;
  /** The picture as base64 text, which is sent, and as a data address, which is shown. */
  picture?: string | null;
  pictureFull?: string | null;
  instruction?: string;
  description?: string;
  [field: string]: unknown;
}

export interface ChallengeList {
  /** In the order of display, without repeats; may name fewer records than `count`. */
  ids: number[];
  /** The server's total; absent until the first load. */
  count?: number;
}

type DisplayType = Exclude<
  ValueOf<typeof DISPLAY_TYPES>,
  (typeof DISPLAY_TYPES)['ON_AND_UPCOMING']
>;
/** The key of a list of the slice. */
export type ChallengeListType = DisplayType | typeof FEATURED_CHALLENGES;

export interface ActivityLogsState {
  /** Every log of every load, by activityLogId. */
  items: Record<string, ActivityLogEntry>;
  /** The logs of the default time filter, newest date first. */
  ids: number[];
  /** The logs of every date range loaded so far. */
  idsExtended: number[];
  /** Whether the last load of a date range brought any log. */
  hasMore: boolean;
  /** By time filter id, page after page. */
  timePeriods: Record<string, number[]>;
}

export interface ActivitiesState {
  categories: Record<string, ActivityCategory>;
  categoryIds: number[];
  activities: Record<string, CatalogueActivity>;
  activityUnits: Record<string, ActivityUnit>;
  logs: ActivityLogsState;
}

export interface ChallengesState extends Record<ChallengeListType, ChallengeList> {
  items: Record<string, Challenge>;
  invitedChallenges: { challenges: Challenge[]; count?: number };
  activities: ActivitiesState;
  leaderboards: Record<string, LeaderboardRecord>;
  teams: Record<string, ChallengeTeam>;
  /** The teams of a group challenge, by challengeId. */
  memberships: Record<string, TeamEntry[]>;
  /** The loaded pages of participants, by challengeId. */
  members: Record<string, TeamEntry[]>;
  allLeaderBoards: LeaderboardRecord[];
  newChallenge: NewChallenge;
  createChallengeStep?: CreateChallengeStep;
  /** The steps visited, oldest first. */
  createChallengeSteps: CreateChallengeStep[];
  lastCreatedId?: number;
  /** The challenge joined through each team id. */
  challengeIdsByTeamIds: Record<string, number>;
  recommendations?: RecommendedGoal[];
  recommendedGoals: RecommendedGoal[];
  starterGoals: RecommendedGoal[];
  searchingResultTeams: TeamEntry[];
  /** The member has closed the congratulations of the first tracking. */
  hasTrackedChallenge: boolean;
  isShownFirstActivityTrackModal: boolean;
  isHiddenActivityInformationText: boolean;
  carouselInstructionalSlideDismissed: boolean;
}

declare module '@/core/state' {
  interface AppState {
    challenges: ChallengesState;
  }
  interface Features {
    challenges: typeof import('./index');
  }
}
