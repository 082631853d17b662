export { Legals } from './Legals';
