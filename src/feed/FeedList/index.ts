export { FeedList } from './FeedList';
export type { FeedListHandle, FeedListProps, Recommendation } from './useFeedList';
