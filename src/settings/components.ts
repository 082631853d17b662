import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  AccountSettings: notBuilt,
  BiometricsEditor: notBuilt,
  Feedback: notBuilt,
  Legals: notBuilt,
  LocationProfileEditor: notBuilt,
  NameEditor: notBuilt,
  NotificationsSettings: notBuilt,
  PersonalEditor: notBuilt,
  PrivacySettings: notBuilt,
  PrivacySettingsItem: notBuilt,
  ProfileEditor: notBuilt,
  Settings: notBuilt,
  SmartModeSettings: notBuilt,
  // Widgets
  PrivacySection: lazy(() => import('./privacy/PrivacySection'), 'PrivacySection'),
  PrivacyTooltip: lazy(() => import('./privacy/PrivacyTooltip'), 'PrivacyTooltip'),
  ProfileOverview: notBuilt,
};
