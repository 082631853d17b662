import type { Flag, Id } from '@/core/types';

export type { Id };

/** One step of a group. The platform lists only those that the member has still to do. */
export interface UserTask {
  /** Names the step's screen. */
  task_slug: string;
  title?: string;
  subtitle?: string;
  description?: string;
  points?: number;
  /** "1" for a step that "Skip all" doesn't pass. */
  required?: string;
  /** "1" when the first walk through the app includes it. */
  show_in_on_boarding?: string;
  [field: string]: unknown;
}

export interface UserTaskGroup {
  group_slug: string;
  group_name?: string;
  /** On cards and in lists. */
  title?: string;
  subtitle?: string;
  description?: string;
  /** On the group's first page. */
  main_title?: string;
  main_description?: string;
  icon_name?: string;
  mins_to_complete?: number;
  points?: number | string;
  /** Stands for `points` on cards and in lists, unless it is 0. */
  bonusPoints?: number;
  action_text?: string;
  required?: Flag;
  tasks?: (UserTask | null)[];
  /** What the insurer pays for the group. */
  externalRewardName?: string;
  externalRewardPoints?: number | string;
  isEarned?: boolean;
  [field: string]: unknown;
}

/** By the groups' slugs, whose order is the order of the walk. */
export type UserTaskGroups = Record<string, UserTaskGroup | null>;

export interface PreferenceOption {
  id: Id;
  selected?: boolean;
  label?: string;
  [field: string]: unknown;
}

/** What a member can choose among to make the app theirs. */
export interface PreferenceList {
  answers: PreferenceOption[];
  section: object;
}

export interface ConcernOption {
  /** Both may hold HTML. */
  value: string;
  label: string;
  [field: string]: unknown;
}

/** Who helps the employer's people and their families. */
export interface EAPTask {
  name?: string;
  subtitle?: string;
  concernsCheckboxOptions?: ConcernOption[];
  /** HTML. */
  disclaimer_web?: string;
  privacyUrl?: string;
  [field: string]: unknown;
}

/** A concern as the checklist shows it; its `value` is its id. */
export interface Concern extends ConcernOption {
  id: string;
  /** The value as plain text, which is what the provider reads. */
  headTitle: string;
  selected: boolean;
}

export interface EAPRequest {
  concerns: string[];
  details: string;
}

export interface EAPAnswer {
  message?: string;
  displayMessage?: string;
}

export interface SurveyOption {
  id: Id;
  text: string;
  /** Shown when the option is chosen. */
  action_text?: string;
}

/** A body measurement, or the unit of one, as the vital stats page asks for it. */
export interface VitalStatsField {
  /** What the platform holds. */
  id: string | number | null;
  enabled?: boolean;
  required?: boolean;
}

/** Names of the fields that the vital stats page fills. */
export type VitalStatsName =
  | 'gender'
  | 'heightInches'
  | 'weightLbs'
  | 'dateOfBirth'
  | 'userPreferredHeightUnit'
  | 'userPreferredWeightUnit';

export interface HealthSurveyQuestion extends Partial<Record<VitalStatsName, VitalStatsField>> {
  id: Id;
  /** "choice", "numeric", "custom" (the vital stats) or "intro". */
  type: string;
  /** By this tag a follow-up names the question that it follows. */
  label?: string;
  title?: string;
  text?: string;
  body?: string;
  icon?: string;
  options?: SurveyOption[];
  followup_question?: FollowUpQuestion[];
  validation?: { min: number; max: number };
}

/** Comes after its question when the option of that id is chosen. */
export interface FollowUpQuestion extends HealthSurveyQuestion {
  option_value: Id;
}

/** The answers of a run so far: an option's id or a number by the question's id. */
export type SurveyAnswers = Record<string, Id>;

export interface HealthSurveyAnswers {
  answers: SurveyAnswers;
  /** 1 with the last page's. */
  completed: 0 | 1;
}

export type VitalStatsAnswer = Partial<Record<VitalStatsName, string | number | null>>;

/** What the platform holds after a save. */
export type SavedVitalStats = Partial<Record<VitalStatsName, { value: string | number | null }>>;

/** A run of the health survey that has been scored. */
export interface SurveyRun {
  id: Id;
  score: number;
  status: string;
  /** Unix seconds. */
  created?: number;
}

/** What a run came to, overall or in one category. */
export interface SurveyScore {
  /** "overall", or the category's slug: "move", "eat" or "feel". */
  slug: string;
  score?: number;
  /** The band: "excellent", "very_good", "good", "fair" or "poor". */
  state?: string;
  description?: string;
  /** The average of people of the member's age and gender. */
  age_gender_avg?: number | string;
  /** Unix seconds. */
  created?: number;
  [field: string]: unknown;
}

export interface HealthSurveyResult {
  /** The run; none before the first one. `updated` is in Unix seconds. */
  hra_log?: { id: Id; updated?: number | string } | null;
  data: SurveyScore[];
}

export interface HealthSurveyStatus {
  /** Newest first. */
  hra?: SurveyRun[];
  eap_enabled?: Flag;
}

export interface OnboardingState {
  screens?: UserTaskGroups;
  /** Slugs of the steps that were done on this phone, without the first pages of the groups. */
  completedOnboardingSteps: string[];
  /** The first walk through the app is on the screen. */
  isShowingOnboarding: boolean;
  areTasksShown: boolean;
  /** When a part of the walk began, in milliseconds by its name. */
  startTime: Record<string, number>;
  interests: PreferenceList;
  healthTopics: PreferenceList;
  healthObjectives: PreferenceList;
  EAPTask: EAPTask;
  /** The concerns that the member chose last. */
  EAPOptions: Concern[] | null;
  healthSurvey: {
    questions: HealthSurveyQuestion[];
    /** By the id of the run. */
    results: Record<string, HealthSurveyResult>;
    status: HealthSurveyStatus;
  };
  /** The score is being computed anew. */
  isRefreshingHraScore: boolean;
}

declare module '@/core/state' {
  interface AppState {
    onboarding: OnboardingState;
  }
  interface Features {
    onboarding: typeof import('./index');
  }
}
