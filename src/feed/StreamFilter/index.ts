export { StreamFilter } from './StreamFilter';
export { StreamFiltersWrapper } from './StreamFiltersWrapper';
