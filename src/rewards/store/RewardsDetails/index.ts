export { RewardsDetails } from './RewardsDetails';
