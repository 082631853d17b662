import { useEffect, useRef, useState } from 'react';

import type { AppNavigation } from '../navigationRef';
import { hasSucceeded } from '../request';
import type { RequestError } from '../requests';

import { useEffectEvent } from './useEffectEvent';

/** How long a form keeps the member while it sends: a photo takes as long over a weak connection. */
export const HOLD = 20000;

interface Options {
  /** Gets the platform's refusal, from a request that hands it on. */
  onFailure?: (failure?: RequestError) => void;
  /** For a form that stays open: after a success it can be sent again. */
  canRepeat?: boolean;
  /**
   * Keeps the screen open while it sends, but nobody for long: whoever left it would think that nothing was
   * sent, and send it again.
   */
  navigation?: Pick<AppNavigation, 'addListener'>;
}

/**
 * One press, one request: while it runs, and after it has succeeded, `send` does nothing. `onSuccess` gets
 * the answer, once the screen has been drawn with what came of it; a screen that was left hears nothing.
 */
export function useSubmit<Result = unknown>(
  onSuccess: (result: Result) => void,
  { onFailure, canRepeat = false, navigation }: Options = {},
) {
  const [isSending, setSending] = useState(false);
  const [end, setEnd] = useState<{ result?: Result; failure?: RequestError }>();
  // A second press may come before the first one has been drawn.
  const isTaken = useRef(false);

  // It lets go before the end is told of, which may close the screen.
  useEffect(() => {
    if (!isSending) return undefined;
    const release = Date.now() + HOLD;
    return navigation?.addListener('beforeRemove', (event) => {
      if (Date.now() < release) event.preventDefault();
    });
  }, [isSending, navigation]);

  const finish = useEffectEvent((result?: Result, failure?: RequestError) => {
    if (hasSucceeded(result)) onSuccess(result as Result);
    else onFailure?.(failure);
  });
  useEffect(() => {
    if (end) finish(end.result, end.failure);
  }, [end]);

  const send = async (request: () => Promise<Result | undefined>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setSending(true);
    let result: Result | undefined;
    let failure: RequestError | undefined;
    try {
      result = await request();
    } catch (error) {
      failure = error as RequestError;
      // The platform's refusals are plain records, and the member has been told of them.
      if (error instanceof Error) throw error;
    } finally {
      isTaken.current = hasSucceeded(result) && !canRepeat;
      setSending(false);
      setEnd({ result, failure });
    }
  };
  return {
    isSending,
    isSent: !canRepeat && hasSucceeded(end?.result),
    send: (request: () => Promise<Result | undefined>) => void send(request),
  };
}
