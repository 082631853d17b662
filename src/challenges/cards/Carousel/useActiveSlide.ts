import { useCallback, useState } from 'react';

import { useLatest } from '@/core/hooks/useLatest';

const within = (index: number, slides: string[]) => Math.max(0, Math.min(index, slides.length - 1));

/**
 * The place of the slide in view. It follows its card when others before it come or go; at the beginning it
 * stays there, so that what is new is seen.
 */
export function useActiveSlide(slides: string[], cards = slides.length) {
  const [active, setActive] = useState({ index: 0, slide: slides[0] });
  const found = active.index ? slides.indexOf(active.slide ?? '') : 0;
  const index = found < 0 ? within(active.index, slides.slice(0, cards)) : found;
  if (index !== active.index || slides[index] !== active.slide) {
    setActive({ index, slide: slides[index] });
  }

  const latest = useLatest({ slides, index });
  const show = useCallback(
    (next: number) => {
      const place = within(next, latest.current.slides);
      setActive({ index: place, slide: latest.current.slides[place] });
    },
    [latest],
  );
  const snapToPrev = useCallback(() => show(latest.current.index - 1), [latest, show]);
  const snapToNext = useCallback(() => show(latest.current.index + 1), [latest, show]);
  return { index, show, snapToPrev, snapToNext };
}
