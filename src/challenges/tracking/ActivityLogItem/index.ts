export { ActivityLogItem, WithActivityLogItemBase } from './ActivityLogItem';
export type { ActivityLogItemProps } from './useActivityLogItem';
