import type { View } from 'react-native';

/** Screen readers of a phone go to a dialog by themselves, since what lies below is hidden from them. */
export const holdFocus =
  (_dialog: View | null): (() => void) =>
  () => {};
