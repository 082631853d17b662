export { ChooseActivityList } from './ChooseActivityList';
export type { ChosenActivity, ChooseActivityListParams } from './useChooseActivityList';
