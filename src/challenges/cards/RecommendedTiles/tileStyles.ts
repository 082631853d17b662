/*
 * Holds the frame and centred text that the recommended goals and challenges cards share; each
 * adds its own border colour.
 */
import { StyleSheet } from 'react-native';

import { spacing } from '@/theme';

export const tileStyles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
    marginTop: spacing.s3,
    marginBottom: spacing.s3,
    marginHorizontal: spacing.s0,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  centred: { textAlign: 'center' },
});
