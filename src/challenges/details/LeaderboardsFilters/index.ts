export { LeaderboardsFilters } from './LeaderboardsFilters';
export { TYPES_ENTITY } from './useKindSheets';
export type { LeaderboardsFiltersProps } from './useLeaderboardsFilters';
