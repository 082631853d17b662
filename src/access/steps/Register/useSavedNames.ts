import { useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/session';

import { NAMES, type Account, type Value } from './rules';

/** The names of an account that is there already: the form can still correct them. */
export function useSavedNames(fieldValue: (name: string) => Value) {
  const dispatch = useAppDispatch();
  const sso = useAppSelector(selectors.getSsoDetails);
  /** Holds the names that the platform has; those of a sign-on until they are corrected. */
  const saved = useRef<Account>(undefined);
  return {
    keepNames(account: Account) {
      saved.current = account;
    },
    async saveNames(): Promise<void> {
      const known = saved.current ?? sso;
      const [firstName, lastName] = NAMES.map((name) => fieldValue(name) || known[name]);
      if (firstName === known.firstName && lastName === known.lastName) return;
      const names = { firstName, lastName };
      saved.current = names;
      const isSaved = await dispatch(actions.updateUser(names));
      if (!isSaved && saved.current === names) saved.current = known;
    },
  };
}
