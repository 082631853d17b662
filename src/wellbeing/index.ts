export { components } from './components';
export type { InfoScreenProps } from './InfoScreen/useInfoScreen';
