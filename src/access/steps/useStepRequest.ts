import { useSubmit } from '@/core/hooks/useSubmit';
import type { AppNavigation } from '@/core/navigationRef';
import type { RequestError } from '@/core/requests';

/**
 * A step's request. The wizard goes on, or shows what is wrong, by what the state says once the answer has
 * come, so every end is told alike; and a member who comes back to the step can send it again.
 * With `navigation` the step can't be left before the end.
 */
export const useStepRequest = <Result = unknown>(
  onEnd: (result?: Result, failure?: RequestError) => void,
  navigation?: AppNavigation,
) =>
  useSubmit<Result>(onEnd, {
    onFailure: (failure) => onEnd(undefined, failure),
    canRepeat: true,
    navigation,
  });
