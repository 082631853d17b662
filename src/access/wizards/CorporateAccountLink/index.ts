export {
  CorporateAccountLinkFlow,
  WithCorporateAccountLinkFlowBase,
} from './CorporateAccountLinkFlow';
