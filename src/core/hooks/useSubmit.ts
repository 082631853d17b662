import { useRef, useState } from 'react';

import { useRequestEnd } from './useRequestEnd';

/**
 * Sends what a step has asked for, one request at a time. `onEnd` comes once the step has been drawn
 * with the outcome, so that the wizard decides by what is known now; a step that was left tells nothing.
 */
export function useSubmit<Result = unknown>(onEnd: (result: Result | undefined) => void) {
  const [isSending, setSending] = useState(false);
  const result = useRef<Result>(undefined);
  useRequestEnd(isSending, () => onEnd(result.current));

  const send = async (request: () => Promise<Result>) => {
    if (isSending) return;
    result.current = undefined;
    setSending(true);
    try {
      result.current = await request();
    } finally {
      setSending(false);
    }
  };
  return { isSending, send: (request: () => Promise<Result>) => void send(request) };
}
