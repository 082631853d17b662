import { useState } from 'react';

/**
 * The stored fields with those that the member has changed in their places: a load that ends while the
 * editor is open, whoever began it, replaces nothing of what was typed.
 */
export function useWorkingCopy<F extends { stateKey: string }>(stored: F[]) {
  const [touched, setTouched] = useState<Record<string, F>>({});
  const fields = stored.map((field) => touched[field.stateKey] ?? field);
  return {
    fields,
    /** Changes one field; `update` gets and answers the whole list. */
    change(stateKey: string, update: (fields: F[]) => F[]) {
      const changed = update(fields).find((field) => field.stateKey === stateKey);
      if (changed) setTouched((before) => ({ ...before, [stateKey]: changed }));
    },
  };
}
