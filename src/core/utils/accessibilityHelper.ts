import type { AccessibilityRole } from 'react-native';

/** What a view tells screen readers and tests; test ids read "area:id/element". */
export const getAttributes = (
  accessibilityLabel: string,
  testID: string,
  accessibilityRole: AccessibilityRole = 'none',
  accessible = false,
) => ({ accessible, accessibilityLabel, testID, accessibilityRole });
