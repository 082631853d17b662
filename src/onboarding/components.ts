import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  EAPContact: notBuilt,
  EAPSelectOptions: notBuilt,
  HealthObjectives: notBuilt,
  HealthTopics: notBuilt,
  OnboardingFlow: notBuilt,
  PrivacyPolicy: notBuilt,
  ReachGoal: notBuilt,
  // Widgets
  OnboardingProgressBar: notBuilt,
  ProfileCarousel: notBuilt,
  TaskCard: notBuilt,
  Tasks: notBuilt,
};
