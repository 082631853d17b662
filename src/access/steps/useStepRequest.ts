import { useSubmit } from '@/core/hooks/useSubmit';

/**
 * A step's request. The wizard goes on, or shows what is wrong, by what the state says once the answer has
 * come, so every end is told alike; and a member who comes back to the step can send it again.
 */
export const useStepRequest = <Result = unknown>(onEnd: (result?: Result) => void) =>
  useSubmit<Result>(onEnd, { onFailure: onEnd, canRepeat: true });
