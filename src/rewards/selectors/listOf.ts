import type { Id } from '../types';

/** The records of the ids in their order; an id without a record is skipped. */
export const listOf = <T>(items: Record<string, T>, ids: readonly Id[]): T[] =>
  ids.map((id) => items[id]).filter((record) => record !== undefined);
