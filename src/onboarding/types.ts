export interface UserTask {
  task_slug: string;
  /** "1" when the first walk through the app includes it. */
  show_in_on_boarding: string;
  [field: string]: unknown;
}

export interface UserTaskGroup {
  tasks?: (UserTask | null)[];
  [field: string]: unknown;
}

/** By the groups' slugs, whose order is the order of the steps. */
export type UserTaskGroups = Record<string, UserTaskGroup | null>;

/** A run of the health survey that has been scored. */
export interface SurveyRun {
  id: number | string;
  score: number;
  status: string;
  /** Unix seconds. */
  created: number;
}

/** What a run came to, overall or in one category. */
export interface SurveyScore {
  /** "overall", or the category's slug. */
  slug: string;
  score?: number;
  /** The band: "excellent", "very_good", "good", "fair" or "poor". */
  state?: string;
  description?: string;
  /** Unix seconds. */
  created?: number;
  [field: string]: unknown;
}

export interface OnboardingState {
  screens?: UserTaskGroups;
  areTasksShown: boolean;
  surveyQuestions: unknown;
  healthTopics: unknown[];
  healthSurvey: {
    /** Newest first. */
    status: { hra?: SurveyRun[]; eap_enabled?: boolean };
    /** By the id of the run. */
    results: Record<string, { data: SurveyScore[] } | undefined>;
  };
  /** The first walk through the app is on the screen. */
  isShowingOnboarding: boolean;
}

declare module '@/core/state' {
  interface AppState {
    onboarding: OnboardingState;
  }
  interface Features {
    onboarding: typeof import('./index');
  }
}
