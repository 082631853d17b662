export * as actions from './actions';
export * as constants from './constants';
export * as selectors from './selectors';
export * as services from './services';
export { components } from './components';
export { reducer } from './reducer';
export type * from './types';
export { useRating } from './useRating';
