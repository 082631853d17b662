export { RewardsPartnersList } from './RewardsPartnersList';
