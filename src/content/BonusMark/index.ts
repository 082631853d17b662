export { BonusMark } from './BonusMark';
export type { BonusMarkProps } from './useBonusMark';
