export { HealthSurveyResults } from './HealthSurveyResults';
