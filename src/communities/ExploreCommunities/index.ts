export { ExploreCommunities } from './ExploreCommunities';
