import type { TourView } from '../types';

/** Goes to the `ref` of a view, or of a list, on the screen that a tour points at. */
type Fill = (view: unknown) => (() => void) | undefined;

/**
 * Named places for the views that a tour points at. Several lists may fill one place: it holds the one
 * that came last, and the one before once that is gone.
 */
export function createSlots<Name extends string>(...names: Name[]) {
  const REFS = {} as Record<Name, TourView | null>;
  const fill = {} as Record<Name, Fill>;
  for (const name of names) {
    let views: TourView[] = [];
    const keep = (next: TourView[]) => {
      views = next;
      REFS[name] = views.at(-1) ?? null;
    };
    keep([]);
    fill[name] = (view) => {
      if (!view) return undefined;
      keep([...views, view]);
      return () => keep(views.filter((one) => one !== view));
    };
  }
  return { REFS, fill };
}
