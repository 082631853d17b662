export { ProfileCommunities } from './ProfileCommunities';
