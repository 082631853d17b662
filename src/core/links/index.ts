/*
 * Gathers the entry points of the link code for the rest of the app. The deep link functions can
 * be had by name or grouped under `services`; both ways lead to the same functions, and so to the
 * same module state.
 */
import { handlePotentialDeepLink, registerScreenWithDeeplink } from './deepLinking';
import { appWokeUp, resetStackToProperRoute } from './deepLinkingHandler';

export * as constants from './constants';
export * from './constants';
export const services = {
  deepLinking: { handlePotentialDeepLink, registerScreenWithDeeplink },
  deepLinkingHandler: { appWokeUp, resetStackToProperRoute },
};
export { handlePotentialDeepLink, registerScreenWithDeeplink };
export { appWokeUp, resetStackToProperRoute };
export { handleDeepLink } from './deepLinking';
export { openScreen } from './screenLinks';
export { openSharedLink } from './sharedLinks';
export { getSsoUrlParams } from './address';
export type { LinkActions, SsoResult } from './types';
