import { StyleSheet } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { RemovableItem } from './RemovableItem';

/** A label in a field of several, with the glyph that deletes it. */
export const Chip = ({ label, onDelete }: { label?: string; onDelete: () => void }) => (
  <RemovableItem
    text={label}
    onClose={onDelete}
    glyphColor={baseColors.grey50}
    style={[styles.chip, { backgroundColor: baseColors.grey70 }]}
  />
);

const styles = StyleSheet.create({
  chip: { paddingVertical: spacing.s0, borderRadius: spacing.s3 },
});
