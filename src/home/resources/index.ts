export * as actions from './actions';
export * as constants from './constants';
export * as selectors from './selectors';
export { components } from './components';
export { reducer } from './reducer';
export type * from './types';
