import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { WithAboutChallengeBase } from './useAboutChallenge';

/** When, how often and with how many, in a few words each. */
export const AboutChallenge = WithAboutChallengeBase(function AboutChallenge({ facts, isCentred }) {
  return (
    <View style={styles.row}>
      {facts.map(({ title, value }) => (
        <View key={title} style={[styles.fact, isCentred && styles.centred]}>
          <Text size="smMedium" color={baseColors.grey40} style={isCentred && styles.centredText}>
            {title.trim()}
          </Text>
          <Text size="mdBold" color={baseColors.grey20} style={isCentred && styles.centredText}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    gap: spacing.s1,
  },
  fact: { flex: 1, gap: 6 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
});
