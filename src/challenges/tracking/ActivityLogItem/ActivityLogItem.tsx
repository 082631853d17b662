import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Image, Swipeout, Text } from '@/ui';

import { WithActivityLogItemBase } from './useActivityLogItem';

const BUTTON_WIDTH = windowSize.width / 4;
const REMOVE = 'delete';

/** One tracked quantity in a list of logs. */
export const ActivityLogItem = memo(
  WithActivityLogItemBase(function ActivityLogItem(props) {
    const { itemHasSwipeout = true, itemShowsDeviceIcon = true, deviceIconUrl, removeText } = props;
    if (!props.log) return null;

    const row = (
      <View
        accessible
        // Who can't swipe finds the removal among the row's actions.
        accessibilityActions={itemHasSwipeout ? [{ name: REMOVE, label: removeText }] : undefined}
        onAccessibilityAction={props.confirmDeletion}
        testID={`activityLogItem:id/${props.activityLogId}`}
        style={[styles.row, { backgroundColor: baseColors.white }]}
      >
        <View
          style={[
            styles.content,
            !props.isFirstItem && [styles.line, { borderTopColor: baseColors.grey80 }],
          ]}
        >
          {props.itemShowsNewStatus && (
            <View
              testID={`activityLogItem:id/new/${props.activityLogId}`}
              style={[styles.dot, { backgroundColor: baseColors.secondary }]}
            />
          )}
          <View style={styles.name}>
            <Text style={styles.title}>{props.title}</Text>
            {itemShowsDeviceIcon && deviceIconUrl ? (
              <Image source={{ uri: deviceIconUrl }} style={styles.icon} />
            ) : null}
          </View>
          <View style={styles.amounts}>
            <Text size="smMedium" style={styles.amount}>
              {props.quantityText}
            </Text>
            <Text size="smRegular" color={baseColors.grey40} style={styles.amount}>
              {props.pointsText}
            </Text>
          </View>
        </View>
      </View>
    );
    if (!itemHasSwipeout) return row;

    const button = {
      component: (
        <Text size="smMedium" color={baseColors.white} style={styles.remove}>
          {removeText}
        </Text>
      ),
      backgroundColor: baseColors.danger,
      onPress: props.confirmDeletion,
    };
    return (
      <Swipeout
        right={[button]}
        buttonWidth={BUTTON_WIDTH}
        backgroundColor={baseColors.white}
        autoClose
      >
        {row}
      </Swipeout>
    );
  }),
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: commonPadding },
  content: {
    minHeight: spacing.s12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s2,
  },
  line: { borderTopWidth: 1 },
  dot: { width: spacing.s1, height: spacing.s1, borderRadius: spacing.s0 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { flexShrink: 1 },
  icon: { width: spacing.s4, height: spacing.s4 },
  amounts: { maxWidth: '50%', alignItems: 'flex-end' },
  amount: { textAlign: 'right' },
  remove: { textAlign: 'center' },
});
