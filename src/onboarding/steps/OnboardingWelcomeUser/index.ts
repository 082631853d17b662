export { OnboardingWelcomeUser } from './OnboardingWelcomeUser';
