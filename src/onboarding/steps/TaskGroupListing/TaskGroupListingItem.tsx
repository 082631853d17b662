import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WithTaskGroupListingItem } from './useTaskGroupListingItem';

/** A group, with what it earns and how long it takes. */
export const TaskGroupListingItem = WithTaskGroupListingItem(function TaskGroupListingItem(props) {
  const { screen, color, isFirst } = props;
  return (
    <View style={styles.row}>
      <View style={[styles.name, !isFirst && styles.faded]}>
        <View style={styles.icon}>
          <Icon name={screen.icon_name ?? ''} type="light" size={spacing.s5} color={color} />
        </View>
        <Text size="mdMedium" numberOfLines={2} style={styles.title}>
          {screen.title}
        </Text>
      </View>
      <View style={styles.facts}>
        <Text size="smMedium" color={color}>
          {props.points}
        </Text>
        <View style={styles.time}>
          <Icon name="clock" type="light" size={spacing.s2} color={baseColors.grey40} />
          <Text size="xsRegular" color={baseColors.grey40}>
            {props.minutes}
          </Text>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  faded: { opacity: 0.7 },
  icon: { width: spacing.s7, alignItems: 'center' },
  title: { flex: 1 },
  facts: { alignItems: 'flex-end' },
  time: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
