import { request, type RequestOptions } from './request';
import { isAnswer, type RequestError, type RequestTypes } from './requests';
import { getCurrentUserId } from './selectors';
import type { AppThunk } from './state';
import { dropSend, getSend, keepSend } from './unfinished';

interface Sending<D> {
  /** What is sent: the same text means another try of the same. */
  key: string;
  send: () => Promise<{ data: D }>;
  /** Looks for the member's own record that the tries since then, in milliseconds, may have made. */
  find: (userId: string, since: number) => Promise<D | undefined>;
}

/** The phone's clock may be ahead of the platform's. */
const SKEW = 60 * 1000;

/**
 * Sends what makes a record. Another try after a lost answer takes the record that is there already, also when
 * the app has ended in between.
 */
export const sendOnce =
  <D>({ key, send, find }: Sending<D>): AppThunk<Promise<{ data: D }>> =>
  async (dispatch, getState) => {
    const first = getSend(getState(), key);
    const userId = String(getCurrentUserId(getState()));
    const found = first === undefined ? undefined : await find(userId, first - SKEW);
    if (found) {
      dispatch(dropSend(key));
      return { data: found };
    }
    dispatch(keepSend(key, first ?? Date.now()));
    try {
      const answer = await send();
      dispatch(dropSend(key));
      return answer;
    } catch (error) {
      // Without one the platform may have made it all the same.
      if (isAnswer(error as RequestError)) dispatch(dropSend(key));
      throw error;
    }
  };

/** A request that makes a record once. */
export const requestOnce =
  <D>(
    types: RequestTypes,
    sending: Sending<D>,
    options?: RequestOptions<D>,
  ): AppThunk<Promise<D | undefined>> =>
  (dispatch) =>
    dispatch(request(types, () => dispatch(sendOnce(sending)), options));
