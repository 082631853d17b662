/*
 * Offers the screens and widgets of onboarding to the rest of the app, each loaded by a dynamic
 * import.
 */
import { lazy } from '@/ui/lazy';

/**
 * The second argument must match an export of the imported module, which may differ from the key:
 * ProfileCarousel is exported as OnboardingProfileCarousel.
 */
export const components = {
  // Screens
  EAPContact: lazy(() => import('./assistance'), 'EAPContact'),
  EAPSelectOptions: lazy(() => import('./assistance'), 'EAPSelectOptions'),
  HealthObjectives: lazy(() => import('./preferences'), 'HealthObjectives'),
  HealthTopics: lazy(() => import('./preferences'), 'HealthTopics'),
  OnboardingFlow: lazy(() => import('./OnboardingFlow'), 'OnboardingFlow'),
  PrivacyPolicy: lazy(() => import('./assistance'), 'PrivacyPolicy'),
  ReachGoal: lazy(() => import('./assistance'), 'ReachGoal'),
  // Widgets
  OnboardingProgressBar: lazy(() => import('./OnboardingProgressBar'), 'OnboardingProgressBar'),
  ProfileCarousel: lazy(() => import('./cards/ProfileCarousel'), 'OnboardingProfileCarousel'),
  TaskCard: lazy(() => import('./cards/TaskCard'), 'TaskCard'),
  Tasks: lazy(() => import('./cards/Tasks'), 'Tasks'),
};
