import {
  useCallback,
  useEffect,
  useRef,
  useState,
  type Dispatch,
  type SetStateAction,
} from 'react';

import { useAppDispatch } from '../state';
import { dropDraft, keepDraft, recallDraft } from '../unfinished';

/** Keeping each letter by itself would slow the typing down. */
const PAUSE = 300;

/**
 * The state of a form's texts. Should the app end while the form is open, they are there again when the same form
 * is opened next. Nothing is left of a form that was closed; one that stays for a while after it was sent calls the
 * third of what this gives. The name tells forms apart, as `comment/5` does. Not for secrets, or for what somebody
 * tells of their health: it lies on the phone.
 */
export function useDraft<T>(
  form: string,
  initial: T,
): [T, Dispatch<SetStateAction<T>>, () => void] {
  const dispatch = useAppDispatch();
  const [opening] = useState(initial);
  const [value, setValue] = useState(() => dispatch(recallDraft(form, initial)));
  const keeping = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(false);
  useEffect(() => {
    const keep = () => dispatch(keepDraft(form, opening, value));
    // The opening itself takes the text that was left, and nobody else may.
    if (isOpen.current) keeping.current = setTimeout(keep, PAUSE);
    else keep();
    isOpen.current = true;
    return () => clearTimeout(keeping.current);
  }, [dispatch, form, opening, value]);
  const drop = useCallback(() => {
    clearTimeout(keeping.current);
    dispatch(dropDraft(form));
  }, [dispatch, form]);
  useEffect(() => drop, [drop]);
  return [value, setValue, drop];
}
