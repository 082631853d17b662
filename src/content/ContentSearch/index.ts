export { ContentSearch } from './ContentSearch';
export { useContentSearch, type Search } from './useContentSearch';
