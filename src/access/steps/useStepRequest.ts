import { useSubmit } from '@/core/hooks/useSubmit';
import type { AppNavigation } from '@/core/navigationRef';

/**
 * A step's request. The wizard goes on, or shows what is wrong, by what the state says once the answer has
 * come, so every end is told alike; and a member who comes back to the step can send it again.
 * With `navigation` the step can't be left before the end.
 */
export const useStepRequest = <Result = unknown>(
  onEnd: (result?: Result) => void,
  navigation?: AppNavigation,
) => useSubmit<Result>(onEnd, { onFailure: onEnd, canRepeat: true, navigation });
