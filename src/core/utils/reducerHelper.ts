/**
 * The record with a value set deep inside, and fresh copies of all records on the way there. A text path
 * parts its keys with ".".
 */
export function updateDeepProperty<T extends object>(
  record: T,
  path: string | readonly (string | number)[],
  value: unknown,
): T {
  const keys = typeof path === 'string' ? path.split('.') : path;
  const result = { ...record };
  let current = result as Record<string, unknown>;
  keys.forEach((key, index) => {
    const isLast = index === keys.length - 1;
    current[key] = isLast ? value : { ...(current[key] as object | undefined) };
    current = current[key] as Record<string, unknown>;
  });
  return result;
}
