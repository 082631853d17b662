import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

interface Props {
  labels: (string | undefined)[];
  color: string;
}

/** The item's category or its tags, with dots between them. */
export const ItemLabels = ({ labels, color }: Props) => (
  <View style={styles.line}>
    {labels.filter(Boolean).map((label, index) => (
      <Fragment key={label}>
        {index > 0 && (
          <Icon name="circle" type="solid" size={spacing.s0} color={baseColors.grey70} />
        )}
        <Text size="smMedium" color={color}>
          {label}
        </Text>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1 },
});
