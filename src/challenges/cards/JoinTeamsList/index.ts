export { JoinTeamsList } from './JoinTeamsList';
