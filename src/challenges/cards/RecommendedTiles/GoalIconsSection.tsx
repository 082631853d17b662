/*
 * Draws a GoalIcon for each personal goal that the store's limited selector returns, side by side
 * and centred.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';
import { spacing } from '@/theme';

import { GoalIcon } from '../GoalIcon';

interface Props {
  navigation: AppNavigation;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
}

/** The goals that the member has set, as a row of pictures. */
export function GoalIconsSection(props: Props) {
  // With no goals the row is still drawn, only empty, so a caller that wants something else in its
  // place has to check first, as RecommendedGoalsCard does.
  const setGoals = useAppSelector(selectors.getMyPersonalGoalsLimited);
  return (
    <View style={[styles.row, props.style]}>
      {setGoals.map((goal) => (
        <GoalIcon
          key={goal.challengeId}
          goal={goal}
          size={props.iconSize ?? spacing.s11}
          style={props.iconStyle}
          challengeId={goal.challengeId}
          navigation={props.navigation}
        />
      ))}
    </View>
  );
}

/**
 * The row does not wrap: icons too wide together run past its edges.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
