import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Swipeable } from 'react-native-gesture-handler';

import { useNativeDriver } from '@/platform/animation';
import { ignoreSwipeEnd } from '@/platform/swipeEnd';
import { spacing } from '@/theme';

import { dimmed } from './press';

export interface SwipeoutButton {
  /** What the button shows. */
  component: ReactNode;
  onPress?: () => void;
  backgroundColor?: string;
}

type Side = 'left' | 'right';

/** Farther than any finger goes. */
const FAR = 10000;

export interface SwipeoutProps {
  /** Shown by a swipe to the left. */
  right?: readonly SwipeoutButton[];
  /** Shown by a swipe to the right. */
  left?: readonly SwipeoutButton[];
  buttonWidth?: number;
  backgroundColor?: string;
  /** Closes the row after a press. */
  autoClose?: boolean;
  /** Keeps the row closed. */
  close?: boolean;
  disabled?: boolean;
  /** Told which side's buttons are open now, as the third value. */
  onOpen?: (sectionId?: unknown, rowId?: unknown, side?: Side) => void;
  children?: ReactNode;
}

/** A row that shows buttons when it is swiped sideways. */
export function Swipeout(props: SwipeoutProps) {
  const { right, left, buttonWidth = spacing.s14, autoClose, close, disabled } = props;
  const row = useRef<Swipeable>(null);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (close || disabled) row.current?.close();
  }, [close, disabled]);

  const draw = (buttons?: readonly SwipeoutButton[]) =>
    buttons?.length
      ? () => (
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                onPress={() => {
                  if (autoClose) row.current?.close();
                  button.onPress?.();
                }}
                style={({ pressed }) => [
                  { width: buttonWidth, backgroundColor: button.backgroundColor },
                  pressed && dimmed,
                ]}
              >
                <View style={styles.content}>{button.component}</View>
              </Pressable>
            ))}
          </View>
        )
      : undefined;

  return (
    <Swipeable
      ref={row}
      enabled={!disabled}
      friction={1.5}
      overshootFriction={8}
      useNativeAnimations={useNativeDriver}
      renderRightActions={draw(right)}
      renderLeftActions={draw(left)}
      onSwipeableOpenStartDrag={ignoreSwipeEnd}
      onSwipeableCloseStartDrag={ignoreSwipeEnd}
      // A closed row without buttons on its left leaves a swipe to the right to what lies around it.
      dragOffsetFromLeftEdge={left?.length || isOpen ? undefined : FAR}
      onSwipeableWillOpen={() => setOpen(true)}
      onSwipeableClose={() => setOpen(false)}
      onSwipeableOpen={(side) => {
        props.onOpen?.(undefined, undefined, side);
        if (close) row.current?.close();
      }}
      containerStyle={{ backgroundColor: props.backgroundColor }}
    >
      {props.children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  content: { flex: 1, alignItems: 'stretch', justifyContent: 'center' },
});
