export { OnboardingInfoScreen } from './OnboardingInfoScreen';
