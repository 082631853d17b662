import { useRef, useState } from 'react';

import type { FixedHeaderHandle } from './FixedHeader';

/** Joins a scrolling element with the `FixedHeader` in it, so that the title moves into the bar. */
export function useFixedHeader(): FixedHeaderHandle & {
  onRef: (handle: FixedHeaderHandle) => void;
} {
  const header = useRef<FixedHeaderHandle>(undefined);
  const [joint] = useState(() => ({
    onRef(handle: FixedHeaderHandle) {
      header.current = handle;
    },
    onScroll: ((event) => header.current?.onScroll(event)) as FixedHeaderHandle['onScroll'],
  }));
  return joint;
}
