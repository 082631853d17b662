import { useEffect, useRef, useState } from 'react';

import type { AppNavigation } from '../navigationRef';
import { hasSucceeded } from '../request';

import { useEffectEvent } from './useEffectEvent';

interface Options {
  onFailure?: () => void;
  /** For a form that stays open: after a success it can be sent again. */
  canRepeat?: boolean;
  /** Keeps the screen open while it sends: whoever left it would think that nothing was sent, and send it again. */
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
  const [end, setEnd] = useState<{ result?: Result }>();
  // A second press may come before the first one has been drawn.
  const isTaken = useRef(false);

  // It lets go before the end is told of, which may close the screen.
  useEffect(() => {
    if (!isSending) return undefined;
    return navigation?.addListener('beforeRemove', (event) => event.preventDefault());
  }, [isSending, navigation]);

  const finish = useEffectEvent((result: Result | undefined) => {
    if (hasSucceeded(result)) onSuccess(result as Result);
    else onFailure?.();
  });
  useEffect(() => {
    if (end) finish(end.result);
  }, [end]);

  const send = async (request: () => Promise<Result | undefined>) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setSending(true);
    let result: Result | undefined;
    try {
      result = await request();
    } catch (failure) {
      // The platform's refusals are plain records, and the member has been told of them.
      if (failure instanceof Error) throw failure;
    } finally {
      isTaken.current = hasSucceeded(result) && !canRepeat;
      setSending(false);
      setEnd({ result });
    }
  };
  return {
    isSending,
    isSent: !canRepeat && hasSucceeded(end?.result),
    send: (request: () => Promise<Result | undefined>) => void send(request),
  };
}
