export { EarnPartners } from './EarnPartners';
