export { EarnPartnersProfileTabItem } from './EarnPartnersProfileTabItem';
