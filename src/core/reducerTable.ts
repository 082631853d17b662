import { RESET } from './requests';
import type { PlainAction } from './state';

/** How one action changes a state. Hands back the state itself when the action brings nothing new. */
export type Handler<S> = (state: S, payload: never) => S;

/** One function for each type of action. */
export type Handlers<S> = Record<string, Handler<S>>;

/** The fields over the state; the state itself when it holds them already. */
export function change<S extends object>(state: S, fields: Partial<S>): S {
  const names = Object.keys(fields) as (keyof S)[];
  return names.every((name) => fields[name] === state[name]) ? state : { ...state, ...fields };
}

/** Runs the handler that a table names for the action's type. */
const handle = <S>(handlers: Handlers<S>, state: S, { type, payload }: PlainAction): S =>
  handlers[type]?.(state, payload as never) ?? state;

/** A slice's reducer. `RESET` brings the initial state back unless the table says otherwise. */
export function createReducer<S>(initialState: S, handlers: Handlers<NoInfer<S>> = {}) {
  const table = { [RESET]: () => initialState, ...handlers };
  return (state: S | undefined = initialState, action: PlainAction): S =>
    handle(table, state, action);
}

/** The table of one field's own state, to spread into the table of the whole. */
export const within = <S extends object, K extends keyof S>(
  field: K,
  handlers: Handlers<S[K]>,
): Handlers<S> =>
  Object.fromEntries(
    Object.entries(handlers).map(([type, handler]) => [
      type,
      (state: S, payload: never) =>
        change(state, { [field]: handler(state[field], payload) } as unknown as Partial<S>),
    ]),
  );

/** For the few slices that outlive a sign-out. */
export const keepOnReset = { [RESET]: <S>(state: S): S => state };
