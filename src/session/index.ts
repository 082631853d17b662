export * as actionTypes from './actionTypes';
export * as actions from './actions';
export * as constants from './constants';
export * as selectors from './selectors';
export { connectFeatures, type SessionFeatures } from './features';
export { reducer } from './reducer';
export type * from './types';
