export { EAPContact } from './EAPContact';
