export { OnboardingProgressBar } from './OnboardingProgressBar';
