export * as actionTypes from './actionTypes';
export * as actions from './actions';
export * as selectors from './selectors';
export * as services from './service';
export * as constants from './constants';
export { reducer } from './reducer';
export type * from './types';
