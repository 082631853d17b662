export { ResourceLinksOnFeeds } from './ResourceLinksOnFeeds';
