import type { PlainAction } from './state';

/** How one action changes a state. Hands back the state itself when the action brings nothing new. */
export type Handler<S> = (state: S, payload: never) => S;

/** The fields over the state; the state itself when it holds them already. */
export function change<S extends object>(state: S, fields: Partial<S>): S {
  const names = Object.keys(fields) as (keyof S)[];
  return names.every((name) => fields[name] === state[name]) ? state : { ...state, ...fields };
}

/** Runs the handler that a table names for the action's type. */
export const handle = <S>(
  handlers: Record<string, Handler<S>>,
  state: S,
  { type, payload }: PlainAction,
): S => handlers[type]?.(state, payload as never) ?? state;
