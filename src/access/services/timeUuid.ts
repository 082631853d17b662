import { createUuid } from '@/platform/uuid';

/** From the start of the Gregorian calendar to 1970, in steps of 100 ns. */
const EPOCH = 0x01b21dd213814000n;

/**
 * A time-based UUID (version 1). Clock sequence and node are random, as the standard allows: whoever
 * could guess them could fetch the session that the UUID stands for.
 */
export function createTimeUuid(now = Date.now()): string {
  const time = (BigInt(now) * 10000n + EPOCH).toString(16).padStart(15, '0');
  const [, , , sequence, node] = createUuid().split('-');
  // The lowest bit of its first byte marks a node that is nobody's network address.
  const marked = (parseInt(node!.slice(0, 2), 16) | 1).toString(16).padStart(2, '0');
  const fields = [time.slice(7), time.slice(3, 7), `1${time.slice(0, 3)}`];
  return [...fields, sequence, marked + node!.slice(2)].join('-');
}
