export { FindFriendsAndFamily } from './FindFriendsAndFamily';
