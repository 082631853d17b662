export { HealthSurveyIntro } from './HealthSurveyIntro';
