/*
 * Draws three friends side by side, hearts that rise between them and two speech bubbles. The
 * friends' layers reach below the ground line, where the near hill, painted later by Scenery,
 * covers their lower edge. The clock moves the rest: the friends bob a third of a beat apart and
 * the bubbles pulse in turn.
 */
import { Circle, G, Path } from 'react-native-svg';

import { scenery } from '@/theme';

import { float, pulse, rise, type Clock } from './clock';
import { Layer } from './Layer';
import { Person, type Look } from './Person';

const { blush, blue, coral, gold, leaf, line, paper, violet } = scenery;

/**
 * Here x is a figure's middle and also its React key, while y is its top. The one in the middle
 * comes last and so stands in front. A figure is 138 units high after scaling, and its layer runs
 * from y to 16: 130 units for a y of -114. Above -122 the shirt would end before the layer does.
 */
const FRIENDS: (Look & { x: number; y: number })[] = [
  { x: -62, y: -98, skin: scenery.tanSkin, hair: violet, shirt: blue, style: 'scarf' },
  {
    x: 62,
    y: -102,
    skin: scenery.fairSkin,
    hair: scenery.redHair,
    shirt: gold,
    style: 'short',
  },
  {
    x: 0,
    y: -114,
    skin: scenery.darkSkin,
    hair: scenery.darkHair,
    shirt: leaf,
    style: 'curly',
  },
];

/** How deep the friends stand behind the hill. */
const HIDDEN = 16;

/**
 * Drawn in a box of 20 units, for the bubble as well as the rising hearts. Those are transparent
 * at both ends of their way, which hides the jump back down.
 */
const HEART = 'M10 18C2 12 0 7 2 4 4 0 8 1 10 5 12 1 16 0 18 4 20 7 18 12 10 18Z';

/** Colleagues who cheer each other on. */
export const Social = ({ clock }: { clock: Clock }) => (
  <>
    <Layer x={-95} y={-172} width={190} height={190}>
      <Circle cx={95} cy={97} r={93} fill={blush} />
    </Layer>
    {FRIENDS.map(({ x, y, ...look }, index) => (
      <Layer
        key={x}
        x={x - 46}
        y={y}
        width={92}
        height={HIDDEN - y}
        style={{ transform: [{ translateY: float(clock, 2.5, 2, index / 3) }] }}
      >
        <G scale={0.92}>
          <Person {...look} />
        </G>
      </Layer>
    ))}
    {[0, 0.5].map((phase) => (
      <Layer
        key={phase}
        x={phase ? 26 : -44}
        y={-130}
        width={20}
        height={20}
        style={{
          opacity: rise(clock, phase, (time) => Math.sin(Math.PI * time)),
          transform: [{ translateY: rise(clock, phase, (time) => -50 * time) }],
        }}
      >
        <Path d={HEART} fill={coral} />
      </Layer>
    ))}
    <Layer
      x={-134}
      y={-158}
      width={62}
      height={52}
      style={{ transform: [{ scale: pulse(clock, 0.05, 2) }] }}
    >
      <Path
        d="M14 2H48A12 12 0 0 1 60 14V28A12 12 0 0 1 48 40L50 50 36 40H14A12 12 0 0 1 2 28V14A12 12 0 0 1 14 2Z"
        fill={paper}
        stroke={line}
        strokeWidth={1.5}
      />
      <G transform="translate(21 11)">
        <Path d={HEART} fill={coral} />
      </G>
    </Layer>
    <Layer
      x={76}
      y={-164}
      width={62}
      height={52}
      style={{ transform: [{ scale: pulse(clock, 0.05, 2, 0.5) }] }}
    >
      <Path
        d="M48 2H14A12 12 0 0 0 2 14V28A12 12 0 0 0 14 40L12 50 26 40H48A12 12 0 0 0 60 28V14A12 12 0 0 0 48 2Z"
        fill={paper}
        stroke={line}
        strokeWidth={1.5}
      />
      {[18, 31, 44].map((x, index) => (
        <Circle key={x} cx={x} cy={21} r={4} fill={[leaf, blue, gold][index]} />
      ))}
    </Layer>
  </>
);
