export { ReactionsList } from './ReactionsList';
