export { ContentOnFeedsPromoted } from './ContentOnFeedsPromoted';
export { ContentOnFeedsRecommended } from './ContentOnFeedsRecommended';
