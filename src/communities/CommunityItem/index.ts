export { CommunityItem } from './CommunityItem';
