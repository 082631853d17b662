import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, Image } from '@/ui';
import { dimmed, reachBeyond } from '@/ui/press';

import { WithGoalIconBase } from './useGoalIcon';

/** The small round picture of a goal. */
export const GoalIcon = WithGoalIconBase(function GoalIcon(props) {
  const { size, style, onPress, goalIcon } = props;
  const icon = goalIcon ? (
    <Image source={goalIcon} style={[styles.picture, { width: size, height: size }]} />
  ) : (
    <Icon name="bullseye-arrow" type="light" size={size} color={props.categoryIcon} />
  );
  if (!onPress) return <View style={style}>{icon}</View>;
  return (
    <Pressable
      testID="goalIcon:id/icon"
      accessibilityRole="button"
      accessibilityLabel={props.name}
      hitSlop={reachBeyond(size)}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && dimmed]}
    >
      {icon}
    </Pressable>
  );
});

const styles = StyleSheet.create({ picture: { borderRadius: 90, overflow: 'hidden' } });
