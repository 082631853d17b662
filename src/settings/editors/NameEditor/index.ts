export { NameEditor } from './NameEditor';
