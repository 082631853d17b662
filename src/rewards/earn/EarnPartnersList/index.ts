export { EarnPartnersList } from './EarnPartnersList';
