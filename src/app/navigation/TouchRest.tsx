import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationRef } from '@/core/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/**
 * How long a screen needs to come or go, or a second tap to follow the first where screens don't move. A
 * transition's own end is no measure: one that is cut short never tells it.
 */
const REST = 400;

const topOf = ({ routes, index = routes.length - 1 }: State) => routes[index];

/** Whether one of the stacks shows another screen. A tab that comes forward opens nothing. */
function isMoving(before: State | undefined, after: State | undefined): boolean {
  if (!before || !after || before === after) return false;
  if (after.type === 'stack' && topOf(before)?.key !== topOf(after)?.key) return true;
  return after.routes.some(({ key, state }) =>
    isMoving(before.routes.find((route) => route.key === key)?.state, state),
  );
}

/** Lets touches do nothing while a screen opens or closes: they were meant for the one before. */
export function TouchRest({ children }: { children: ReactNode }) {
  const [isResting, setResting] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let last: State | undefined = navigationRef.getRootState();
    const stop = navigationRef.addListener('state', ({ data: { state } }) => {
      const hasMoved = isMoving(last, state);
      last = state;
      if (!hasMoved) return;
      clearTimeout(timer);
      setResting(true);
      timer = setTimeout(() => setResting(false), REST);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return (
    // The capture is for touches that had found their element already when the screen changed.
    <View style={styles.screens} onStartShouldSetResponderCapture={() => isResting}>
      {children}
      {isResting && <View style={styles.cover} collapsable={false} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
});
