export { HowToEarn } from './HowToEarn';
