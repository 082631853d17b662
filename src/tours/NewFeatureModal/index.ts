export { NewFeatureModal } from './NewFeatureModal';
