import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { spacing } from '@/theme';

import { Text } from '../Text';

export interface CreateEntityHeaderProps {
  title: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
}

/** The heading of a wizard's page. */
export const CreateEntityHeader = ({ title, subtitle, style }: CreateEntityHeaderProps) => (
  <View style={[styles.header, style]}>
    <Text role="heading" size="lgBold" style={styles.text}>
      {title}
    </Text>
    {subtitle ? (
      <Text size="xsRegular" style={styles.text}>
        {subtitle}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: spacing.s0 },
  text: { textAlign: 'center' },
});
