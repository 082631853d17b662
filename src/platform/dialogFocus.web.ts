import type { View } from 'react-native';

/** Moves the keyboard into a dialog; the result brings it back to where it was. */
export function holdFocus(dialog: View | null): () => void {
  const before = document.activeElement as HTMLElement | null;
  (dialog as unknown as HTMLElement | null)?.focus({ preventScroll: true });
  return () => before?.focus({ preventScroll: true });
}
