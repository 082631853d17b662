export { ActivityListSearch, WithActivityListSearchBase } from './ActivityListSearch';
export type { ActivityListSearchProps } from './useActivityListSearch';
