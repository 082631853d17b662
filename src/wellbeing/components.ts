/*
 * Registers the area's screens and widget by name; each import sits in a function, so its module
 * isn't loaded until that function is called.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  HealthScoreFeedbackModal: lazy(
    () => import('./HealthScoreFeedbackModal'),
    'HealthScoreFeedbackModal',
  ),
  HealthSurvey: lazy(() => import('./HealthSurvey'), 'HealthSurvey'),
  WellbeingInfo: lazy(() => import('./WellbeingInfo'), 'WellbeingInfo'),
  WellbeingTab: lazy(() => import('./WellbeingTab'), 'WellbeingTab'),
  // Widgets
  InfoScreen: lazy(() => import('./InfoScreen'), 'InfoScreen'),
};
