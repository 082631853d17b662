export { PersonalEditor } from './PersonalEditor';
