/*
 * Draws one row of the task list: a bullet on a vertical line, the texts with optional points, and
 * a chevron, all of it one button. The rows know nothing of each other; each draws the stretch of
 * line that leads to its successor, and the last draws none. Being memoised, a row isn't drawn
 * again by its parent while task, index and length stay the same.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { BULLET_SIZE, LINE_WIDTH, PROGRESS_SIZE } from './sizes';
import { WithTaskListItemBase } from './useTaskListItem';

/** A group of tasks that has still something to do. */
export const TaskListItem = memo(
  WithTaskListItemBase(function TaskListItem(props) {
    const { points, isLast } = props;
    const grey = { backgroundColor: baseColors.grey70 };
    return (
      <Pressable
        accessibilityRole="button"
        testID={`tasks:id/${props.slug}`}
        onPress={props.loadTaskFlow}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.side}>
          {!isLast && <View style={[styles.line, grey]} />}
          <View style={[styles.backing, { backgroundColor: baseColors.white }]}>
            <View style={[styles.bullet, grey]} />
          </View>
        </View>
        <View style={styles.texts}>
          <Text size="mdMedium">{props.title}</Text>
          <Text size="smRegular" color={baseColors.grey40}>
            {props.subtitle}
          </Text>
          {points ? (
            <Text size="smMedium" color={baseColors.primary}>
              {points}
            </Text>
          ) : null}
        </View>
        <Icon name="chevron-right" type="light" size={spacing.s4} color={baseColors.grey50} />
      </Pressable>
    );
  }),
);

/** Of the first line of text, beside which the bullet stands. */
const FIRST_LINE = 22;

/**
 * The line starts at the bullet's centre, 11 below the top of the side column, and overshoots the
 * row by the next one's top padding plus 11, which ends it at the next bullet's centre. It has to
 * change along with the row's paddingTop. The white backing, drawn after the line, leaves a gap
 * around the bullet.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingTop: spacing.s3 },
  pressed: { opacity: 0.6 },
  side: { width: PROGRESS_SIZE, alignSelf: 'stretch', alignItems: 'center' },
  // Down to the next row's bullet.
  line: {
    position: 'absolute',
    top: FIRST_LINE / 2,
    bottom: -(spacing.s3 + FIRST_LINE / 2),
    width: LINE_WIDTH,
  },
  backing: {
    height: FIRST_LINE,
    width: FIRST_LINE,
    borderRadius: FIRST_LINE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bullet: { width: BULLET_SIZE, height: BULLET_SIZE, borderRadius: BULLET_SIZE / 2 },
  texts: { flex: 1 },
});
