import type { AppNavigation, RouteParams } from '@/core/navigationRef';

/** What every screen of the walk gets, beside the parameters that the step before has handed on. */
export interface StepProps {
  navigation: AppNavigation;
  step: string;
  /** The group that is walked through; none in the first walk. */
  slug?: string;
  isOnboarding: true;
  isLastPageInSection: boolean;
  /** Leaves the step, done or passed, with parameters for the next one. */
  onNext: (step?: string, params?: RouteParams, isSkipped?: boolean) => void;
  /** Passes the rest of the step's group. */
  onSkip: () => void;
  /** With the flag, only what is required is left to do. */
  onWelcomeUserButton: (showRequiredTasksOnly: boolean) => void;
  back: () => void;
  /** Shows a text in the middle of the bar. */
  headerCallback: (title: string) => void;
}

/** Where the member is. */
export interface Walk {
  step: string;
  slug?: string;
  showRequiredTasksOnly: boolean;
}

export interface FlowParams extends Partial<Walk> {
  /** Called when the walk ends. */
  onClose?: () => void;
  /** Has the sample step offer its button again. */
  resetState?: () => void;
  /** A step before this one has opened it. */
  isOnboarding?: boolean;
}
