export { RewardsIntro } from './RewardsIntro';
