export { LevelBreakdown } from './LevelBreakdown';
