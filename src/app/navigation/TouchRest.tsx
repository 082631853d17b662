import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type State = NavigationState | PartialState<NavigationState>;

/**
 * How long a screen needs to come or go, or a second tap to follow the first where screens don't move. A
 * transition's own end is no measure: one that is cut short never tells it.
 */
const REST = 400;

/** The screens on top of a stack and of those within it. A tab that comes forward again changes none. */
const topsOf = ({ type, routes, index = routes.length - 1 }: State): string =>
  routes
    .map(
      ({ key, state }, at) =>
        `${type === 'stack' && at === index ? key : ''} ${state ? topsOf(state) : ''}`,
    )
    .join('');

/** Lets touches do nothing while a screen opens or closes: they were meant for the one before. */
export function TouchRest({ state, children }: { state: State; children: ReactNode }) {
  const tops = topsOf(state);
  const [rested, setRested] = useState<string | null>(tops);
  const isResting = rested !== tops;
  useEffect(() => {
    const timer = setTimeout(() => setRested(tops), REST);
    return () => {
      clearTimeout(timer);
      // Whoever comes back at once meets a screen that moves, too.
      setRested(null);
    };
  }, [tops]);
  return (
    // The capture is for touches that had found their element already when the screen changed.
    <View
      style={styles.stack}
      aria-disabled={isResting}
      onStartShouldSetResponderCapture={() => isResting}
    >
      {children}
      {isResting && <View style={styles.cover} collapsable={false} />}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
});
