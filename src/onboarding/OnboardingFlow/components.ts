import { components as devices } from '@/devices';
import { components as wellbeing } from '@/wellbeing';

import { EAPContact, EAPSelectOptions, ReachGoal } from '../assistance';
import { FLOW_STEPS } from '../constants';
import { HealthObjectives, HealthTopics, Interests } from '../preferences';
import {
  AppsDevicesIntro,
  ChooseGoal,
  HealthSurveyIntro,
  HealthSurveyResults,
  LevelBreakdown,
  Notifications,
  OnboardingWelcomeUser,
  PersonalizeIntro,
  PointsDescription,
  RecommendedGoals,
  RewardsIntro,
  SampleBreatheTask,
} from '../steps';

/** The steps' screens by the slugs of their tasks. Each takes what it needs of `StepProps`. */
export const COMPONENTS: Record<string, unknown> = {
  [FLOW_STEPS.welcomeUser]: OnboardingWelcomeUser,
  [FLOW_STEPS.completeProfile]: SampleBreatheTask,
  [FLOW_STEPS.taskTracked]: PointsDescription,
  [FLOW_STEPS.levelBreakdown]: LevelBreakdown,
  [FLOW_STEPS.rewards]: RewardsIntro,
  [FLOW_STEPS.appsDevicesInfo]: AppsDevicesIntro,
  [FLOW_STEPS.appsDevicesPlatform]: devices.AppsDevicesPlatformInfo,
  [FLOW_STEPS.appsDevices]: devices.AppsDevices,
  [FLOW_STEPS.chooseGoal]: ChooseGoal,
  [FLOW_STEPS.personalizeInfo]: PersonalizeIntro,
  [FLOW_STEPS.interests]: Interests,
  [FLOW_STEPS.healthTopics]: HealthTopics,
  [FLOW_STEPS.healthObjectives]: HealthObjectives,
  [FLOW_STEPS.healthSurveyInfo]: HealthSurveyIntro,
  [FLOW_STEPS.healthSurvey]: wellbeing.HealthSurvey,
  [FLOW_STEPS.healthSurveyResults]: HealthSurveyResults,
  [FLOW_STEPS.recommendedGoals]: RecommendedGoals,
  [FLOW_STEPS.eapIntro]: ReachGoal,
  [FLOW_STEPS.eapSurvey]: EAPSelectOptions,
  [FLOW_STEPS.eapContact]: EAPContact,
  [FLOW_STEPS.notifications]: Notifications,
};
