import type { RouteParams, ScreenProps } from '@/app/navigationRef';

/** What a wizard gives to each of its steps. */
export interface StepProps extends ScreenProps {
  step: string;
  /** Reports the step's outcome; the wizard alone decides what comes next. */
  callback: (step: string, choice?: string, extra?: RouteParams) => void;
}
