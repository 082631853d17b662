export { EditCommunity } from './EditCommunity';
