import { useEffect, useState } from 'react';

import { useEffectEvent } from './useEffectEvent';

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
  const refresh = useEffectEvent(refreshContent);
  const [tellOwner] = useState(() => onRef);
  useEffect(() => {
    tellOwner?.({ refreshContent: () => refresh() });
    return () => tellOwner?.(null);
  }, [tellOwner]);
}
