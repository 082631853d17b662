export { ReactionsModal } from './ReactionsModal';
