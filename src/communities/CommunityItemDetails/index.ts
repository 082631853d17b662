export { CommunityItemDetails } from './CommunityItemDetails';
