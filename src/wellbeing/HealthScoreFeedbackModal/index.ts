export { HealthScoreFeedbackModal } from './HealthScoreFeedbackModal';
