export { VitalStats } from './VitalStats';
