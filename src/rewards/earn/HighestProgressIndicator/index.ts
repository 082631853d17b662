export { HighestProgressIndicator } from './HighestProgressIndicator';
