export { CorporatePin } from './CorporatePin';
