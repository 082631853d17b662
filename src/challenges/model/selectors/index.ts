/**
 * Every reader of the slice, as (state, id, further values). A missing record gives nothing, false, 0
 * or an empty list, never an error.
 */
export * from './bonus';
export * from './catalogue';
export * from './challengeLogs';
export * from './flags';
export * from './goals';
export * from './lists';
export * from './logs';
export * from './people';
export * from './progress';
export * from './recommendations';
export * from './records';
export * from './timeFilters';
