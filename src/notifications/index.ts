export * as actions from './actions';
export * as selectors from './selectors';
export * as services from './services';
export * as constants from './constants';
export { components } from './components';
export { reducer } from './reducer';
export type * from './types';
