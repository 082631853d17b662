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

export interface OnboardingState {
  screens?: UserTaskGroups;
  areTasksShown: boolean;
  surveyQuestions: unknown;
}

declare module '@/core/state' {
  interface AppState {
    onboarding: OnboardingState;
  }
  interface Features {
    onboarding: typeof import('./index');
  }
}
