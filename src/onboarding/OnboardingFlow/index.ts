export { OnboardingFlow } from './OnboardingFlow';
export { openStep } from './screens';
export type { StepProps } from './types';
