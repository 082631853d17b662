export { FeedPostEditor } from './FeedPostEditor';
