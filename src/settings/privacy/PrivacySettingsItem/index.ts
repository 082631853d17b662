export { PrivacySettingsItem } from './PrivacySettingsItem';
