/*
 * Maps the names of settings screens, editors and widgets to components that `lazy` builds. An
 * entry pairs a function importing the module with a string equal to the entry's own key. Callers
 * thus reach a screen through this one object instead of importing its module directly.
 */
import { lazy } from '@/ui/lazy';

/**
 * The `import()` calls sit inside arrow functions, so evaluating this object loads none of the
 * modules by itself. `AccountSettings` and `BiometricsEditor` are named exports, not default ones,
 * and the strings repeat those names.
 */
export const components = {
  // Screens
  AccountSettings: lazy(() => import('./editors/AccountSettings'), 'AccountSettings'),
  BiometricsEditor: lazy(() => import('./editors/BiometricsEditor'), 'BiometricsEditor'),
  Feedback: lazy(() => import('./screens/Feedback'), 'Feedback'),
  Legals: lazy(() => import('./screens/Legals'), 'Legals'),
  LocationProfileEditor: lazy(
    () => import('./editors/LocationProfileEditor'),
    'LocationProfileEditor',
  ),
  NameEditor: lazy(() => import('./editors/NameEditor'), 'NameEditor'),
  NotificationsSettings: lazy(
    () => import('./screens/NotificationsSettings'),
    'NotificationsSettings',
  ),
  PersonalEditor: lazy(() => import('./editors/PersonalEditor'), 'PersonalEditor'),
  PrivacySettings: lazy(() => import('./privacy/PrivacySettings'), 'PrivacySettings'),
  PrivacySettingsItem: lazy(() => import('./privacy/PrivacySettingsItem'), 'PrivacySettingsItem'),
  ProfileEditor: lazy(() => import('./editors/ProfileEditor'), 'ProfileEditor'),
  Settings: lazy(() => import('./screens/Settings'), 'Settings'),
  SmartModeSettings: lazy(() => import('./screens/SmartModeSettings'), 'SmartModeSettings'),
  // Widgets
  PrivacySection: lazy(() => import('./privacy/PrivacySection'), 'PrivacySection'),
  PrivacyTooltip: lazy(() => import('./privacy/PrivacyTooltip'), 'PrivacyTooltip'),
  ProfileOverview: lazy(() => import('./screens/ProfileOverview'), 'ProfileOverview'),
};
