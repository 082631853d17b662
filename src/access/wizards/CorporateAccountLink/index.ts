export { CorporateAccountLinkFlow } from './CorporateAccountLinkFlow';
