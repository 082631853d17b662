export { FindFriend } from './FindFriend';
