import { StyleSheet, View } from 'react-native';

import { FallingScraps } from './FallingScraps';

/** Confetti over the card of a competition that went well. Presses go through it. */
export const CompletionAnimation = () => (
  <View
    aria-hidden
    testID="challengecard:id/animation"
    pointerEvents="none"
    style={[StyleSheet.absoluteFill, styles.sky]}
  >
    <FallingScraps />
  </View>
);

const styles = StyleSheet.create({ sky: { overflow: 'hidden' } });
