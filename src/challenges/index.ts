export { components } from './components';
