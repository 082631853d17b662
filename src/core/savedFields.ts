type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** A list, or a map of records, without the empty places that its readers don't expect. */
function withoutHoles(value: unknown): unknown {
  if (Array.isArray(value)) {
    return value.includes(null) ? value.filter((one) => one !== null) : value;
  }
  if (!isRecord(value) || !Object.values(value).includes(null)) return value;
  // Beside plain values, null is a value of a record.
  if (!Object.values(value).every((one) => typeof one === 'object')) return value;
  return Object.fromEntries(Object.entries(value).filter(([, one]) => one !== null));
}

/** A stored value, if it is of the initial one's kind; what a record lacks comes from the initial one. */
function fit(initial: unknown, stored: unknown): unknown {
  if (initial === undefined || initial === null) return withoutHoles(stored);
  // An empty text also stands for an id or an amount that isn't known yet.
  if (initial === '' && typeof stored === 'number') return stored;
  if (stored === null || kindOf(stored) !== kindOf(initial)) return initial;
  const clean = withoutHoles(stored);
  if (!isRecord(initial) || !Object.keys(initial).length) return clean;
  const fitted = { ...initial, ...(clean as Fields) };
  for (const name of Object.keys(initial)) fitted[name] = fit(initial[name], fitted[name]);
  return fitted;
}

/**
 * Of the fields that were stored, those that today's state can use: named in its initial state and of the
 * same kind there (list, record, number, text, flag), or like the example for all other names.
 */
export function fitFields(initial: Fields, stored: Fields, example?: unknown): Fields {
  const fitted: Fields = {};
  for (const [name, value] of Object.entries(stored)) {
    if (name in initial) fitted[name] = fit(initial[name], value);
    else if (example !== undefined && kindOf(value) === kindOf(example)) {
      fitted[name] = fit(example, value);
    }
  }
  return fitted;
}
