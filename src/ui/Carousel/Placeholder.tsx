import { StyleSheet, View } from 'react-native';

import { commonPadding, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';

import { SkeletonContent, SkeletonRect } from '../Skeleton';

const Card = () => (
  <View style={styles.card}>
    <SkeletonContent width={exploreImageWidth} height={exploreImageHeight * 1.5}>
      <SkeletonRect width={exploreImageWidth} height={exploreImageHeight} rx={spacing.s1} />
      <SkeletonRect
        y={exploreImageHeight + spacing.s1}
        width={exploreImageWidth}
        height={spacing.s4}
        rx={spacing.s0}
      />
      <SkeletonRect
        y={exploreImageHeight + spacing.s8}
        width={exploreImageWidth / 2}
        height={spacing.s2}
        rx={spacing.s0}
      />
    </SkeletonContent>
  </View>
);

/** Two cards that are on their way. */
export const Placeholder = () => (
  <View style={styles.row}>
    <Card />
    <Card />
  </View>
);

const styles = StyleSheet.create({
  // Where the cards will stand.
  row: {
    flexDirection: 'row',
    paddingLeft: commonPadding,
    paddingBottom: spacing.s3,
    overflow: 'hidden',
  },
  card: { paddingRight: spacing.s3 },
});
