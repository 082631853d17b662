export { EarnPartnersItem } from './EarnPartnersItem';
