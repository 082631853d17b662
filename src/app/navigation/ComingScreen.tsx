import { StyleSheet, View } from 'react-native';

import { commonPadding } from '@/theme';
import { Text } from '@/ui';

import type { ScreenName } from './screens';

/** Shown on the route of a screen to come: its name. */
export const ComingScreen = ({ screen }: { screen: ScreenName }) => (
  <View style={styles.content}>
    <Text size="xlBold">{screen.replace(/([a-z])([A-Z])/g, '$1 $2')}</Text>
  </View>
);

const styles = StyleSheet.create({ content: { padding: commonPadding } });
