import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  HealthScoreFeedbackModal: notBuilt,
  HealthSurvey: notBuilt,
  WellbeingInfo: notBuilt,
  WellbeingTab: notBuilt,
  // Widgets
  InfoScreen: lazy(() => import('./InfoScreen'), 'InfoScreen'),
};
