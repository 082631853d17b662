export * as constants from './constants';
export { components } from './components';
export { reducer } from './reducer';
export type * from './types';
