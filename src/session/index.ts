import { corporateAccount } from './corporateAccount';
import * as helper from './helper';

export * as actionTypes from './actionTypes';
export * as actions from './actions';
export * as constants from './constants';
export * as selectors from './selectors';
export const services = { corporateAccount, helper };
export { Apple } from './apple';
export { FacebookSignIn } from './facebook';
export { asHostLabel } from './helper';
export { hasGuard } from '@/core/http';
export { reducer } from './reducer';
export type * from './types';
