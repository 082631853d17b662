export { SkipGoButtons } from './SkipGoButtons';
