export { LikesCommentsPanel } from './LikesCommentsPanel';
