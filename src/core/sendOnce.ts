import { isAnswer, type RequestError } from './requests';

interface Sending<D> {
  /** What is sent, and by whom: the same text means another try of the same. */
  key: string;
  send: () => Promise<{ data: D }>;
  /** Looks for the record that the tries since then, in milliseconds, may have made. */
  find: (since: number) => Promise<D | undefined>;
}

/** After so long the same text is another one, not another try. */
const LIFETIME = 60 * 60 * 1000;
/** The phone's clock may be ahead of the platform's. */
const SKEW = 60 * 1000;

/** When each of those was first tried whose record the platform may hold: only its answer may have been lost. */
const lost = new Map<string, number>();

/** Sends what makes a record. Another try after a lost answer takes the record that is there already. */
export async function sendOnce<D>({ key, send, find }: Sending<D>): Promise<{ data: D }> {
  const now = Date.now();
  const first = lost.get(key);
  const since = first !== undefined && now - first < LIFETIME ? first : undefined;
  const found = since === undefined ? undefined : await find(since - SKEW);
  if (found) {
    lost.delete(key);
    return { data: found };
  }
  try {
    const answer = await send();
    lost.delete(key);
    return answer;
  } catch (error) {
    if (!isAnswer(error as RequestError)) lost.set(key, since ?? now);
    throw error;
  }
}
