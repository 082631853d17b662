export { CommentEdit } from './CommentEdit';
