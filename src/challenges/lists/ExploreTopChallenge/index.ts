export { ExploreTopChallenge } from './ExploreTopChallenge';
