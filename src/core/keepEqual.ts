type Container = Record<string, unknown>;

const isContainer = (value: unknown): value is Container =>
  typeof value === 'object' && value !== null;

/**
 * The new value, made of the old value's own objects wherever the two hold the same. A reload that
 * brings nothing new answers the old object itself, so that nothing that reads it works again.
 */
export function keepEqual<T>(old: unknown, next: T): T {
  if (old === next || !isContainer(old) || !isContainer(next)) return next;
  if (Array.isArray(old) !== Array.isArray(next)) return next;
  const keys = Object.keys(next);
  const result = (Array.isArray(next) ? [] : {}) as Container;
  let isSame = keys.length === Object.keys(old).length;
  for (const key of keys) {
    result[key] = keepEqual(old[key], next[key]);
    isSame &&= key in old && result[key] === old[key];
  }
  return (isSame ? old : result) as T;
}

/** Records by id with others over them; the old map itself when they bring nothing new. */
export function mergeRecords<T>(old: Record<string, T>, next: Record<string, T>) {
  const changed = Object.keys(next)
    .map((id) => [id, keepEqual(old[id], next[id]!)] as const)
    .filter(([id, record]) => record !== old[id]);
  return changed.length ? { ...old, ...Object.fromEntries(changed) } : old;
}

/** A list's ids with a page more, or with a new first page; none is listed twice. */
export const addPage = <Id>(ids: Id[], page: Id[], isFirst = false): Id[] =>
  keepEqual(ids, [...new Set(isFirst ? page : [...ids, ...page])]);
