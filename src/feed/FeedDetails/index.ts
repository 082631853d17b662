export { FeedDetails } from './FeedDetails';
