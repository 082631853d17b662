import { StyleSheet, View } from 'react-native';

import { baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { SkeletonContent, SkeletonRect } from '@/ui';

import { BASE_CARD_HEIGHT } from '../Card';

const CIRCLE_SIZE = 64;
const RECT_HEIGHT = 16;
const RECT_COLOR = baseColors.grey85;
const BAR = { height: RECT_HEIGHT, rx: spacing.s0 };

/** One card that is on its way. */
export const CarouselSkeleton = () => (
  <View testID="carousel:id/skeleton" style={styles.block}>
    <SkeletonContent width="50%" height={26} primaryColor={baseColors.grey80}>
      <SkeletonRect width="100%" height={26} rx={spacing.s0} />
    </SkeletonContent>
    <View style={[styles.card, { backgroundColor: baseColors.white }]}>
      <View style={styles.top}>
        <SkeletonContent width={CIRCLE_SIZE} height={CIRCLE_SIZE} primaryColor={RECT_COLOR}>
          <SkeletonRect width={CIRCLE_SIZE} height={CIRCLE_SIZE} rx={CIRCLE_SIZE / 2} />
        </SkeletonContent>
        <SkeletonContent
          height={CIRCLE_SIZE}
          primaryColor={RECT_COLOR}
          width="auto"
          style={styles.bars}
        >
          <SkeletonRect {...BAR} width="100%" />
          <SkeletonRect {...BAR} y={spacing.s6} width="66.6%" />
        </SkeletonContent>
      </View>
      <SkeletonContent width="100%" height={spacing.s13 + RECT_HEIGHT} primaryColor={RECT_COLOR}>
        <SkeletonRect {...BAR} width="75%" />
        <SkeletonRect {...BAR} y={spacing.s6} width="100%" />
        <SkeletonRect {...BAR} y={spacing.s13} width="75%" />
      </SkeletonContent>
      <SkeletonContent width="100%" height={spacing.s0} primaryColor={RECT_COLOR}>
        <SkeletonRect width="100%" height={spacing.s0} />
      </SkeletonContent>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { padding: commonPadding, gap: spacing.s3 },
  card: {
    height: BASE_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: spacing.s5,
    borderRadius: cardBorderRadius,
    shadowColor: baseColors.black,
    shadowRadius: 8,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 2 },
    elevation: 2,
  },
  top: { flexDirection: 'row', gap: spacing.s3 },
  bars: { flex: 1 },
});
