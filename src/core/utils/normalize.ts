import type { Id } from '../types';

type Entity = Record<string, unknown>;

export interface NestedEntity {
  /** The field that holds the nested list, and the name of the map that the records go to. */
  entities: string;
  idAttribute: string;
}

export type Normalized<T, Nested extends Record<string, object> = Record<never, never>> = {
  /** The records by the text of their ids, nested lists replaced by ids. */
  items: Record<string, T>;
  /** In the order of the list. */
  ids: Id[];
} & Partial<Nested>;

/**
 * Splits a server's list into records by id and the order of the ids. The definitions of nested lists
 * go from the outermost level down, each for its own level. Records with one id are merged.
 */
export function normalizeArray<
  T extends object,
  Nested extends Record<string, object> = Record<never, never>,
>(
  list: readonly T[],
  idAttribute: string = 'id',
  ...nested: NestedEntity[]
): Normalized<T, Nested> {
  const maps: Record<string, Record<string, Entity>> = {};

  const store = (kind: string, records: readonly object[], idName: string, level: number): Id[] => {
    const inner = nested[level];
    return records.map((record) => {
      const entity: Entity = { ...record };
      const children = inner && entity[inner.entities];
      if (inner && Array.isArray(children) && children.length) {
        entity[inner.entities] = store(inner.entities, children, inner.idAttribute, level + 1);
      }
      const id = entity[idName] as Id;
      const map = (maps[kind] ??= {});
      map[id] = { ...map[id], ...entity };
      return id;
    });
  };

  const ids = store('items', list, idAttribute, 0);
  return { items: {}, ...maps, ids } as unknown as Normalized<T, Nested>;
}
