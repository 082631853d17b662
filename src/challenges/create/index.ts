/** The wizard with which members create goals and challenges, and the change of a challenge's picture. */
export { components } from './components';
