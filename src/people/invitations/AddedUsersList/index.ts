export { AddedUsersList } from './AddedUsersList';
