import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

export const ICON_SIZE = 64;

/** The icon and the text of a question. */
export const QuestionHead = ({ icon, text }: { icon?: string; text?: string }) => (
  <View style={styles.head}>
    {icon ? <Icon name={icon} type="light" size={ICON_SIZE} color={baseColors.primary} /> : null}
    <Text role="heading" size="lgMedium" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: spacing.s4, paddingTop: spacing.s5 },
  text: { textAlign: 'center' },
});
