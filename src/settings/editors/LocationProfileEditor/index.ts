export { LocationProfileEditor } from './LocationProfileEditor';
