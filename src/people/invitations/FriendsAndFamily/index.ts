export { FriendsAndFamily } from './FriendsAndFamily';
