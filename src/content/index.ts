export * as constants from './constants';
export { reducer } from './reducer';
export type * from './types';
