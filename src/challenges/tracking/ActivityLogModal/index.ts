export { ActivityLogModal } from './ActivityLogModal';
