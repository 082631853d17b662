export { HealthObjectives } from './HealthObjectives';
export { HealthTopics } from './HealthTopics';
export { Interests } from './Interests';
