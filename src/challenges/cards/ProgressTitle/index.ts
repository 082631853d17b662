export { ProgressTitle } from './ProgressTitle';
