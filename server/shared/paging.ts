import { readCount } from '../http';

/**
 * The rows that a query asks for, and how many there are without paging. Pages go on from a number of
 * rows (`start` or `offset`) or from the oldest id that the phone holds (`idLessThan`).
 */
export function pageOf<T extends { id?: unknown }>(
  list: T[],
  query: Record<string, string | undefined>,
  usualCount = Infinity,
): { rows: T[]; total: number } {
  const before = readCount(query.idLessThan, 'idLessThan', 0);
  const rest = before ? list.filter((row) => Number(row.id) < before) : list;
  const first = readCount(query.start ?? query.offset, 'start', 0);
  const count = readCount(query.maxCount ?? query.limit, 'maxCount', usualCount);
  return { rows: rest.slice(first, first + count), total: list.length };
}
