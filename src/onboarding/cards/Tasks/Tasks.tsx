/*
 * Draws the card of unfinished groups: a header with the progress ring and, when expanded, the
 * rows and a button to hide them. The wrapping logic decides which of three states applies:
 * nothing, a skeleton, or the card. Ring, connecting line and bullets line up because they share
 * the sizes module.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import { components as tours } from '@/tours';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { ProgressCircle, SkeletonContent, SkeletonRect, Text, ViewAllButton } from '@/ui';

import { LINE_WIDTH, PROGRESS_SIZE } from './sizes';
import { TaskListItem } from './TaskListItem';
import { WithTasksBase } from './useTasks';

const { Card } = challenges;
const LOADING_HEIGHT = 360;
/**
 * Takes off the margin that the place style sets on both sides, so the skeleton is as wide as the
 * space the card will fill.
 */
const WIDTH = windowSize.width - 2 * commonPadding;

/** What new members still have to do, below a ring that fills as they do it. */
export const Tasks = WithTasksBase(function Tasks(props) {
  const { data, isCollapsed, toggleSOT } = props;
  // Comes before the loading check, so without any group to list not even the skeleton appears.
  if (!props.hasTasks) return null;
  if (!props.isFirstLoaded) {
    return (
      <SkeletonContent width={WIDTH} height={LOADING_HEIGHT} style={styles.place}>
        <SkeletonRect width={WIDTH} height={LOADING_HEIGHT} rx={spacing.s1} />
      </SkeletonContent>
    );
  }
  // The product tour holds this view by its ref. Without collapsable={false}, React Native may
  // flatten a view that only does layout, leaving no native view to measure.
  return (
    <View ref={tours.ProductTour.fill.SOT} collapsable={false} style={styles.place}>
      <Card.Container containerStyle={styles.frame} style={styles.card}>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: !isCollapsed }}
          testID="tasks:id/header"
          disabled={!isCollapsed}
          onPress={toggleSOT}
          style={styles.header}
        >
          <ProgressCircle
            size={PROGRESS_SIZE}
            width={spacing.s0}
            rotation={-90}
            fill={props.percentageCompleted}
            backgroundColor={baseColors.grey70}
            tintColor={baseColors.primary}
          />
          <Text role="heading" size="lgBold" style={styles.title}>
            {props.title}
          </Text>
        </Pressable>
        {!isCollapsed && (
          <>
            <View>
              {data.length > 0 && (
                <View style={[styles.line, { backgroundColor: baseColors.grey70 }]} />
              )}
              {data.map((task, index) => (
                <TaskListItem
                  key={task.group_slug}
                  task={task}
                  index={index}
                  length={data.length}
                />
              ))}
            </View>
            <ViewAllButton
              testID="tasks:id/hide"
              text={props.hideButtonTitle}
              onPress={toggleSOT}
              touchableStyling={styles.hide}
            />
          </>
        )}
      </Card.Container>
    </View>
  );
});

/**
 * The line sits under the middle of the ring: (38 - 2) / 2 puts its left edge at 18. The rows'
 * side column is 38 wide as well and centres its content, so their lines continue this one.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: commonPadding, marginVertical: spacing.s2 },
  frame: { minHeight: 0, padding: 0 },
  card: { padding: spacing.s3 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  title: { flex: 1 },
  line: {
    position: 'absolute',
    top: 0,
    left: (PROGRESS_SIZE - LINE_WIDTH) / 2,
    width: LINE_WIDTH,
    height: spacing.s4,
  },
  hide: { alignSelf: 'center', marginTop: spacing.s2 },
});
