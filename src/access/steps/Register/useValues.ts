/*
 * Supplies the value of a registration field: what was typed, else the sign-on's detail, else the
 * field's default. Typed values are stored together with the sign-on they belong to.
 */
import { useState } from 'react';

import { useAppSelector } from '@/core/state';
import { constants, selectors } from '@/session';

import type { Field, Value } from './rules';

/** What each field starts with, and what the member has made of it. */
export function useValues(fields: Field[], isSSO: boolean) {
  const sso = useAppSelector(selectors.getSsoDetails);
  // Comparing as text keeps the typed values when the store delivers a new object with equal
  // content.
  const owner = isSSO ? JSON.stringify(sso) : '';
  const [typed, setTyped] = useState<{ owner: string; values: Record<string, Value> }>({
    owner,
    values: {},
  });
  // Another person's details bring a form of their own.
  const values = typed.owner === owner ? typed.values : {};

  const isFromSso = (name: string) => isSSO && Boolean(sso[name]);
  const getInitialValue = ({ name, type, defaultValue }: Field): Value => {
    if (isFromSso(name)) return sso[name] as string;
    return defaultValue ?? (type === constants.POSSIBLE_TYPES.bool ? false : '');
  };
  return {
    isFromSso,
    fieldValue(name: string): Value {
      const field = fields.find((one) => one.name === name);
      // Only a missing entry falls back, so a default that the member has cleared stays empty, and
      // a switch turned off stays false.
      return values[name] ?? (field ? getInitialValue(field) : '');
    },
    setValue: (name: string, value: Value) =>
      setTyped({ owner, values: { ...values, [name]: value } }),
  };
}
