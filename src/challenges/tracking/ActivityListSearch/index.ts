export { ActivityListSearch } from './ActivityListSearch';
export type { ActivityListSearchProps } from './useActivityListSearch';
