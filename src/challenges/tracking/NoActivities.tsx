import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Text } from '@/ui';

interface Props {
  title: string;
  buttonText: string;
  onPress: () => void;
}

/** Invites the member to track something when there is nothing to show. */
export const NoActivities = ({ title, buttonText, onPress }: Props) => (
  <View style={[styles.box, { backgroundColor: baseColors.grey85 }]}>
    <Text style={styles.title}>{title}</Text>
    <Button size="medium" label={`+ ${buttonText}`} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacing.s4,
    marginHorizontal: commonPadding,
    padding: spacing.s5,
    borderRadius: spacing.s1,
  },
  title: { textAlign: 'center' },
});
