export interface UserTask {
  slug: string;
  /** "1" when the first walk through the app includes it. */
  show_in_on_boarding: string;
  [field: string]: unknown;
}

export interface UserTaskGroup {
  tasks: UserTask[];
  [field: string]: unknown;
}

export interface OnboardingState {
  taskGroups: UserTaskGroup[];
  areTasksShown: boolean;
  surveyQuestions: unknown;
}

declare module '@/app/state' {
  interface AppState {
    onboarding: OnboardingState;
  }
}
