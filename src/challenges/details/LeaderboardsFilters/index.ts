export { LeaderboardsFilters } from './LeaderboardsFilters';
export { TYPES_ENTITY, type LeaderboardsFiltersProps } from './useLeaderboardsFilters';
