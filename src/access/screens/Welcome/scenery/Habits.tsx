/*
 * Draws a swaying plant on a pale disc, with four badges floating around it. The plant turns about
 * its bottom edge, so the foot of the stem stays put. The heart at its top is a layer of its own,
 * because it also pulses; it shifts sideways on the same beat and in the same direction as the
 * stem, which keeps the two together.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';

import { scenery } from '@/theme';

import { float, pulse, swing, type Clock } from './clock';
import { Layer } from './Layer';

const { blue, coral, deepLeaf, gold, leaf, line, mint, paper, violet } = scenery;

interface HabitProps {
  clock: Clock;
  /**
   * The badge's centre, not its corner. At 112 from the middle its box reaches 136 units out; on
   * large pictures, scaled by 1.4, that is 190.4 of the 195 to the slide's edge, so there is
   * hardly room to go further.
   */
  x: number;
  y: number;
  /**
   * A share of one beat, which keeps the badges out of step: 0.6 starts a badge about 2.9 units
   * above its place, 0 starts it right there.
   */
  phase: number;
  children: ReactNode;
}

/**
 * Children are painted over the disc in a box of 48 units, so their drawings centre on 24, 24 and
 * should keep within the radius of 22.
 */
const Habit = ({ clock, x, y, phase, children }: HabitProps) => (
  <Layer
    x={x - 24}
    y={y - 24}
    width={48}
    height={48}
    style={{ transform: [{ translateY: float(clock, 5, 2, phase) }] }}
  >
    <Circle cx={24} cy={24} r={22} fill={paper} stroke={line} strokeWidth={1.5} />
    {children}
  </Layer>
);

/** A plant that thrives on small things: water, sleep, good food, exercise. */
export const Habits = ({ clock }: { clock: Clock }) => (
  <>
    <Layer x={-95} y={-172} width={190} height={190}>
      <Circle cx={95} cy={97} r={93} fill={mint} />
    </Layer>
    <Layer
      x={-70}
      y={-166}
      width={140}
      height={180}
      style={{ transformOrigin: 'bottom', transform: [{ rotate: swing(clock, 2.5, 1) }] }}
    >
      <Path
        d="M70 180C70 142 62 122 70 62"
        fill="none"
        stroke={deepLeaf}
        strokeWidth={4.5}
        strokeLinecap="round"
      />
      <Path d="M69 146C46 148 24 134 18 110 44 106 66 120 69 146Z" fill={leaf} />
      <Path d="M67 126C70 100 92 86 118 86 118 111 96 128 67 126Z" fill={deepLeaf} />
      <Path d="M66 102C48 100 33 88 31 67 52 67 66 81 66 102Z" fill={leaf} />
    </Layer>
    <Layer
      x={-32}
      y={-157}
      width={64}
      height={60}
      style={{
        transform: [{ translateX: float(clock, 4, 1) }, { scale: pulse(clock, 0.05, 4) }],
      }}
    >
      <Path
        d="M32 56C6 38 1 24 6 13 12 1 26 3 32 16 38 3 52 1 58 13 63 24 58 38 32 56Z"
        fill={coral}
      />
    </Layer>
    <Habit clock={clock} x={-92} y={-132} phase={0}>
      <Path d="M24 11C30 19 33 24 33 28.500A9 9 0 0 1 15 28.500C15 24 18 19 24 11Z" fill={blue} />
    </Habit>
    <Habit clock={clock} x={96} y={-138} phase={0.35}>
      <Path d="M28 13A11.500 11.500 0 1 0 35 29 10 10 0 0 1 28 13Z" fill={violet} />
    </Habit>
    <Habit clock={clock} x={-112} y={-60} phase={0.6}>
      <Path
        d="M24 19C20 15 13 17 13 25 13 31 17 36 20 36 22 36 22.500 35 24 35S26 36 28 36C31 36 35 31 35 25 35 17 28 15 24 19Z"
        fill={coral}
      />
      <Path d="M24 17C24 13 27 11 30 11 30 15 27 17 24 17Z" fill={leaf} />
    </Habit>
    <Habit clock={clock} x={112} y={-62} phase={0.8}>
      <Rect x={16} y={22} width={16} height={4} fill={gold} />
      <Rect x={11} y={16} width={6} height={16} rx={2.5} fill={gold} />
      <Rect x={31} y={16} width={6} height={16} rx={2.5} fill={gold} />
    </Habit>
  </>
);
