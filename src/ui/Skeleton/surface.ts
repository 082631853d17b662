import { createContext } from 'react';
import type { Animated } from 'react-native';

/** What the shapes of one placeholder share, so that one band of light crosses all of them. */
export interface Surface {
  /** 0 to 1 during a sweep. */
  sweep: Animated.Value;
  width: number;
  base: string;
  highlight: string;
}

export const SurfaceContext = createContext<Surface | null>(null);
