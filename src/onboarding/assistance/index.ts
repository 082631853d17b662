export { EAPContact } from './EAPContact';
export { EAPSelectOptions } from './EAPSelectOptions';
export { PrivacyPolicy } from './PrivacyPolicy';
export { ReachGoal } from './ReachGoal';
