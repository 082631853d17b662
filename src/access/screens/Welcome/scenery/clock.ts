import { Animated } from 'react-native';

/** Runs from 0 to 1 again and again; every movement of the pictures is a curve over it. */
export type Clock = Animated.Value;

const STEPS = Array.from({ length: 41 }, (_, index) => index / 40);

type Curve = (time: number) => number;

const over = (clock: Clock, curve: Curve) =>
  clock.interpolate({ inputRange: STEPS, outputRange: STEPS.map(curve) });

const sine = (beats: number, phase: number) => (time: number) =>
  Math.sin(2 * Math.PI * (beats * time + phase));

/** Floats up and down, or to and fro. */
export const float = (clock: Clock, distance: number, beats = 1, phase = 0) =>
  over(clock, (time) => distance * sine(beats, phase)(time));

/** Grows and shrinks a little. */
export const pulse = (clock: Clock, share: number, beats = 1, phase = 0) =>
  over(clock, (time) => 1 + share * sine(beats, phase)(time));

/** Swings by some degrees to either side. */
export const swing = (clock: Clock, degrees: number, beats = 1, phase = 0) =>
  clock.interpolate({
    inputRange: STEPS,
    outputRange: STEPS.map((time) => `${(degrees * sine(beats, phase)(time)).toFixed(2)}deg`),
  });

/** From 0 to 1 and from the start again, for what rises and is gone. */
export const rise = (clock: Clock, phase: number, curve: Curve) =>
  over(clock, (time) => curve((time + phase) % 1));
