export { PrivacyTooltip } from './PrivacyTooltip';
