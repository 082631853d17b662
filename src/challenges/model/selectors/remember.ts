import type { AppState } from '@/core/state';

/** The answers that a selector keeps before it lets go of those that nobody asked for lately. */
const MOST_ANSWERS = 1000;

interface Answer<I, R> {
  inputs: I;
  result: R;
}

const isPlain = (value: object): boolean => Object.getPrototypeOf(value) === Object.prototype;

// A plain loop: this runs for every card on every change of the state.
function isSameList(a: readonly unknown[], b: readonly unknown[]): boolean {
  if (a.length !== b.length) return false;
  for (let at = 0; at < a.length; at += 1) if (a[at] !== b[at]) return false;
  return true;
}

/** Whether two results hold the very same values, in a list or in a record. */
function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  if (Array.isArray(a) && Array.isArray(b)) return isSameList(a, b);
  if (!isPlain(a) || !isPlain(b)) return false;
  return (
    isSameList(Object.keys(a), Object.keys(b)) && isSameList(Object.values(a), Object.values(b))
  );
}

/**
 * The texts and numbers among the arguments name an answer; the state, other records and lists are
 * among its inputs.
 */
function nameOf(args: unknown[]): unknown {
  let name = args[1];
  for (let at = 2; at < args.length; at += 1) {
    if (typeof args[at] !== 'object') name = `${name}|${args[at]}`;
  }
  return name;
}

/**
 * A selector that remembers an answer for each id that it is asked with, so that many cards on one
 * screen don't take each other's. `read` gathers what the answer depends on, today and the language
 * among it; `work` runs again only when one of these has changed. An answer that comes out the same
 * stays the same object, so that nothing that reads it works again either.
 */
export function remember<Read extends (state: AppState, ...args: never[]) => unknown[] | [], R>(
  read: Read,
  work: (...inputs: ReturnType<Read>) => R,
): (...args: Parameters<Read>) => R {
  type Kept = Answer<ReturnType<Read>, R>;
  const gather = read as unknown as (...args: Parameters<Read>) => ReturnType<Read>;
  let recent = new Map<unknown, Kept>();
  let older = new Map<unknown, Kept>();

  function keep(name: unknown, answer: Kept): R {
    if (recent.size >= MOST_ANSWERS) {
      older = recent;
      recent = new Map();
    }
    recent.set(name, answer);
    return answer.result;
  }

  return (...args) => {
    const inputs = gather(...args);
    const name = nameOf(args);
    const known = recent.get(name);
    if (known && isSameList(known.inputs, inputs)) return known.result;
    const former = known ?? older.get(name);
    if (former && isSameList(former.inputs, inputs)) return keep(name, former);
    const result = work(...inputs);
    const isOld = former && isSame(former.result, result);
    return keep(name, { inputs, result: isOld ? former.result : result });
  };
}
