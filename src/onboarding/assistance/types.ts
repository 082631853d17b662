import type { AppNavigation } from '@/core/navigationRef';

/** These pages are steps of the walk, which then leads on, or screens that open each other. */
export interface AssistanceProps {
  navigation: AppNavigation;
  step?: string;
  onNext?: (step?: string) => void;
  onSkip?: () => void;
}
