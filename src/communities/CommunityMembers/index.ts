export { CommunityMembers } from './CommunityMembers';
