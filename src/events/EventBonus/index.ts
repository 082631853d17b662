export { EventBonus } from './EventBonus';
