import { useCallback, useEffect, useRef, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState, type AppThunk } from '@/core/state';

import type { PreferenceList, PreferenceOption } from '../types';

type Answer = AppThunk<Promise<PreferenceList | undefined>>;

/** One of the lists in which members say what matters to them. */
export interface PreferenceKind {
  title: string;
  description: string;
  load: () => Answer;
  save: (options: PreferenceOption[], showToast: boolean) => Answer;
  isSaving: (state: AppState) => boolean;
  /** Told of what is chosen, before each save. */
  onSave?: (selected: PreferenceOption[]) => AppThunk;
}

export interface PreferencesProps {
  navigation: AppNavigation;
  /** Runs as each save begins; whoever opened the list closes it there. */
  callback?: () => void;
  /** The header's button saves instead. */
  hideBottomButton?: boolean;
  fromProfile?: boolean;
  // From the walk
  isOnboarding?: boolean;
  isLastPageInSection?: boolean;
  step?: string;
  onNext?: (step?: string) => void;
  headerCallback?: (title: string) => void;
}

interface Loaded {
  options: PreferenceOption[];
  selected: PreferenceOption[];
}

/** The whole list, the chosen ones first: that is how the platform takes it. */
function toBody({ options, selected }: Loaded): PreferenceOption[] {
  const ids = new Set(selected.map(({ id }) => id));
  const others = options.filter(({ id }) => !ids.has(id));
  return [...selected, ...others.map((option) => ({ ...option, selected: false }))];
}

const select = (options: PreferenceOption[]) =>
  options.map((option) => ({ ...option, selected: true }));

export const withPreferencesBase = (kind: PreferenceKind) =>
  withLogic(function usePreferences(props: PreferencesProps) {
    const { isOnboarding = false, step, onNext, callback } = props;
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    // The phone may hold an older list than the member has saved elsewhere: only a fresh one can be changed.
    const [loaded, setLoaded] = useState<Loaded | 'failed'>();
    const load = useCallback(async () => {
      setLoaded(undefined);
      const list = await dispatch(kind.load());
      const options = list?.answers;
      setLoaded(
        options
          ? { options, selected: options.filter(({ selected }) => selected !== false) }
          : 'failed',
      );
    }, [dispatch]);
    useEffect(() => void load(), [load]);

    const list = loaded === 'failed' ? undefined : loaded;
    // Whoever opened the list closes it once.
    const isLeft = useRef(false);
    return {
      i18n,
      title: i18n.t(kind.title),
      description: i18n.t(kind.description),
      hasFailed: loaded === 'failed',
      list,
      isSaving: useAppSelector(kind.isSaving),
      load: () => void load(),
      toggleCheckbox: (selected: PreferenceOption[]) =>
        list && setLoaded({ ...list, selected: select(selected) }),
      saveData() {
        if (!list || isLeft.current) return;
        isLeft.current = Boolean(callback);
        if (kind.onSave) dispatch(kind.onSave(list.selected));
        void dispatch(kind.save(toBody(list), !isOnboarding));
        callback?.();
        if (isOnboarding) onNext?.(step);
      },
    };
  });
