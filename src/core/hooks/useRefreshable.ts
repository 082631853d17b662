import { useEffect, useState } from 'react';

import { useLatest } from './useLatest';

/** A card that loads its own data, as the screen that shows it knows it. */
export interface Refreshable {
  refreshContent: () => void;
}

/** Gets the card when it is there, and nothing once it is gone. */
export type OnRefreshable = (card: Refreshable | null) => void;

/** Registers a card with its screen, which has it load anew after a pull or a long pause. */
export function useRefreshable(
  onRef: OnRefreshable | undefined,
  refreshContent: Refreshable['refreshContent'],
): void {
  const latest = useLatest(refreshContent);
  const [tellOwner] = useState(() => onRef);
  useEffect(() => {
    tellOwner?.({ refreshContent: () => latest.current() });
    return () => tellOwner?.(null);
  }, [latest, tellOwner]);
}
