export { SmartModeSettings } from './SmartModeSettings';
