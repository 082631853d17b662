export { UserFeedbackWidget } from './UserFeedbackWidget';
