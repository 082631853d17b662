export { EAPSelectOptions } from './EAPSelectOptions';
