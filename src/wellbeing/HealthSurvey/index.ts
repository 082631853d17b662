export { HealthSurvey } from './HealthSurvey';
