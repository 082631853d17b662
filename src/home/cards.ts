import type { OnRefreshable, Refreshable } from '@/core/hooks/useRefreshable';

/** The cards of a tab that load anew with it, by their places. */
export function createCards<Place extends string>(...places: Place[]) {
  const cards = new Map<string, Refreshable>();
  const keep =
    (place: string): OnRefreshable =>
    (card) => {
      if (card) cards.set(place, card);
      else cards.delete(place);
    };
  return {
    refresh: () => cards.forEach((card) => card.refreshContent()),
    register: Object.fromEntries(places.map((place) => [place, keep(place)])) as Record<
      Place,
      OnRefreshable
    >,
  };
}
