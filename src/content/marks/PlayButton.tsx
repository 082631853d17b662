import { StyleSheet, View } from 'react-native';

import { baseColors, overlays, spacing } from '@/theme';
import { Icon } from '@/ui';

import { PLAY_BUTTON_HEIGHT, PLAY_BUTTON_WIDTH } from '../constants';

/** Tells that a picture stands for a video. */
export const PlayButton = () => (
  <View style={styles.button}>
    <Icon name="play" type="solid" size={spacing.s4} color={baseColors.white} />
  </View>
);

const styles = StyleSheet.create({
  button: {
    width: PLAY_BUTTON_WIDTH,
    height: PLAY_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s1,
    backgroundColor: overlays.deepShade,
  },
});
