export { ContentOnExplore } from './ContentOnExplore';
