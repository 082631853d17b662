export { CreateEditTeam } from './CreateEditTeam';
export { TEAM_NAME_MAX_LENGTH } from './useCreateEditTeam';
