export interface ChallengesState {
  activityCategories: Record<string, unknown>[];
  activityLogs: Record<string, unknown>[];
  starterGoals: Record<string, unknown>[];
  hasTrackedChallenge: boolean;
  isShownFirstActivityTrackModal: boolean;
  isHiddenActivityInformationText: boolean;
  carouselInstructionalSlideDismissed: boolean;
}

declare module '@/app/state' {
  interface AppState {
    challenges: ChallengesState;
  }
}
