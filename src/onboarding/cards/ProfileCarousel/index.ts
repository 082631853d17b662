export { OnboardingProfileCarousel } from './ProfileCarousel';
