export { EarnPartnersDetail } from './EarnPartnersDetail';
