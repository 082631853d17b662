import { scenery } from '@/theme';

const { coral, blue, violet, gold, leaf } = scenery;
const COLORS = [coral, blue, violet, gold, leaf];

/** In milliseconds, from the top to where a scrap has faded. */
export const FALL = 6000;
export const FALL_FROM = -20;
export const FALL_TO = 460;

/** Where each scrap begins, how far it drifts and how much later than the first one it falls. */
export const SCRAPS = Array.from({ length: 22 }, (_, index) => {
  const size = 6 + (index % 3) * 2;
  return {
    drift: ((index * 53) % 60) - 30,
    delay: ((index * 29) % 100) / 100,
    turns: index % 2 ? 3 : -2,
    style: {
      position: 'absolute',
      top: 0,
      left: `${(index * 37) % 100}%`,
      width: size,
      height: size * 1.6,
      borderRadius: 2,
      backgroundColor: COLORS[index % COLORS.length],
    },
  } as const;
});
