/** See-through layers that lie over a screen or a picture; they belong to no edition. */
export const overlays = {
  light: 'rgba(255,255,255,0.7)',
  dark: 'rgba(0,0,0,0.75)',
  /** Sets a card off from the screen below, where it casts no shadow. */
  haze: 'rgba(0,0,0,0.15)',
  /** From the first to the second, over the top of a picture, so that a header can be read on it. */
  headerShade: ['rgba(0,0,0,0.6)', 'rgba(0,0,0,0)'],
  /** Says that a list goes on below its foot. */
  footShade: ['transparent', 'rgba(0,0,0,0.2)', 'rgba(0,0,0,0.5)'],
  /** Marks a card whose goal adapts to the member. */
  smartMode: ['rgba(255,255,255,0.2)', 'rgba(32,175,255,0.13)'],
  /** Shades of a picture on which texts stand, from light to black. */
  shade: 'rgba(0,0,0,0.5)',
  veil: 'rgba(0,0,0,0.55)',
  deepShade: 'rgba(0,0,0,0.7)',
  black: 'rgba(0,0,0,1)',
} as const;
