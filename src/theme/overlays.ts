/** See-through layers that lie over a screen or a picture; they belong to no edition. */
export const overlays = {
  light: 'rgba(255,255,255,0.7)',
  dark: 'rgba(0,0,0,0.75)',
} as const;
