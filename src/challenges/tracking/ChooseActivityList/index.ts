export { ChooseActivityList, withChooseActivityListBase } from './ChooseActivityList';
export type { ChosenActivity, ChooseActivityListParams } from './useChooseActivityList';
