export { ActivityLogItem } from './ActivityLogItem';
export type { ActivityLogItemProps } from './useActivityLogItem';
