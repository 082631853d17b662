export { PartnerCustomSSO } from './PartnerCustomSSO';
