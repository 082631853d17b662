/*
 * Gathers this feature's services, link helpers and components into one module, and merges that
 * module's type into the core's Features interface under the key access.
 */
import { bindActions } from './services/boundActions';
import { sso } from './services/sso';
import { takeStart } from './services/starts';

export const services = { bindActions, sso, takeStart };
export { getLinkContext } from './links/linkActions';
export { useIncomingLinks } from './links/useIncomingLinks';
export { components } from './components';
export type { LocationSelection } from './screens/LocationDetails';

declare module '@/core/state' {
  interface Features {
    access: typeof import('./index');
  }
}
