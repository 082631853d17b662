/*
 * Draws a ring filled to the given percentage, with either a pulsing caption or the figure in its
 * middle. The hook picks one set of sizes by language and type, and the ring, icon and font are
 * all taken from that set, so they change together.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, ProgressCircle, Pulsing, Text } from '@/ui';

import { WithChallengeProgressCircleBase } from './useChallengeProgressCircle';

/** How much of a challenge is done: a ring around its percentage. */
export const ChallengeProgressCircle = WithChallengeProgressCircleBase(
  function ChallengeProgressCircle(props) {
    // The fill is neither rounded nor capped: 99.6 reads "99.6%" without a check, and 130 reads
    // "130%" with one, since isFull starts at 100. While isUpdating holds, the caption replaces
    // figure and check, but the ring keeps the fill it was given.
    const { fill, currentType, isFull, isUpdating, periodContainerStyles, i18n } = props;
    const { circleSize, circleMaxSize, circleRingWidth, iconSize, percentageFont } = currentType;
    // The maximum limits this outer box alone; the ring inside is still given the full circleSize.
    return (
      <View style={{ width: circleSize, maxWidth: circleMaxSize }}>
        <ProgressCircle
          isTouchable={false}
          size={circleSize}
          width={circleRingWidth}
          fill={fill}
          backgroundColor={baseColors.grey85}
          tintColor={baseColors.secondary}
          rotation={270}
        >
          <View style={[styles.middle, periodContainerStyles]}>
            {isUpdating ? (
              <Pulsing>
                <Text size="smRegular" style={styles.caption}>
                  {i18n.t('updating')}
                </Text>
              </Pulsing>
            ) : (
              <>
                {isFull && (
                  <Icon name="check" type="light" size={iconSize} color={baseColors.primary} />
                )}
                <Text size={percentageFont} style={isFull && styles.full}>
                  {`${fill}%`}
                </Text>
              </>
            )}
          </View>
        </ProgressCircle>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  caption: { textAlign: 'center', paddingHorizontal: spacing.s2 },
  full: { paddingBottom: spacing.s0 },
});
