/*
 * Draws five grey rows, each a square with a long and a shorter bar beside it, shaped like the
 * list rows they stand in for.
 */
import { StyleSheet, View } from 'react-native';

import { commonPadding, spacing, windowSize } from '@/theme';
import { SkeletonContent, SkeletonRect } from '@/ui';

const SKELETON_IMAGE_SIZE = 80;
const BAR = 16;
/**
 * The numbers serve only as keys; their count is the number of rows.
 */
const ROWS = [0, 1, 2, 3, 4];
/**
 * Worked out once, when the module loads: a window of 390 with a padding of 20 would give 350.
 */
const WIDTH = windowSize.width - 2 * commonPadding;
/**
 * Where the bars begin: past the square and a gap.
 */
const LEFT = SKELETON_IMAGE_SIZE + spacing.s3;

/** Stands for the member's challenges until the first list is there. */
export const PlaceholderRows = () => (
  <View style={styles.rows}>
    {ROWS.map((row) => (
      <SkeletonContent key={row} width={WIDTH} height={SKELETON_IMAGE_SIZE}>
        <SkeletonRect width={SKELETON_IMAGE_SIZE} height={SKELETON_IMAGE_SIZE} rx={spacing.s1} />
        <SkeletonRect x={LEFT} y={spacing.s1} width={WIDTH - LEFT} height={BAR} />
        <SkeletonRect x={LEFT} y={spacing.s7} width={((WIDTH - LEFT) * 2) / 3} height={BAR} />
      </SkeletonContent>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: commonPadding, paddingTop: spacing.s3, gap: spacing.s5 },
});
