/*
 * Draws a mountain with a flag on top, round portraits of three climbers and a few twinkling
 * stars. Layers are painted in the order they are written, so the mountain has to come first.
 * Positions count from the ground in the slide's middle, which makes negative y upwards. The
 * movements are sine curves over the shared clock with whole numbers of beats, so they join
 * without a jump when it starts again.
 */
import { Circle, G, Path } from 'react-native-svg';

import { scenery } from '@/theme';

import { float, pulse, swing, type Clock } from './clock';
import { Layer } from './Layer';
import { Face } from './Person';

const { blue, coral, gold, ink, paper, rock, rockShade, farRock, sky, violet } = scenery;

/**
 * Here x and y are the centre of a badge; taking off its radius of 17 puts the first one's corner
 * at -69, -39. The colour doubles as the React key and must stay unique. The position in the list
 * shifts the floating by a third of a beat, so the climbers don't bob together.
 */
const CLIMBERS = [
  { x: -52, y: -22, color: violet, skin: scenery.fairSkin, hair: scenery.redHair, style: 'long' },
  { x: 44, y: -42, color: blue, skin: scenery.darkSkin, hair: scenery.darkHair, style: 'curly' },
  { x: -8, y: -74, color: gold, skin: scenery.tanSkin, hair: scenery.darkHair, style: 'short' },
] as const;

/**
 * Fills a box of 16 by 16 around its centre at 8, 8, the size of the layers that carry it, so a
 * star pulses in place.
 */
const STAR = 'M8 0C9 5 11 7 16 8 11 9 9 11 8 16 7 11 5 9 0 8 5 7 7 5 8 0Z';

/** Colleagues on their way up to one flag. */
export const Challenge = ({ clock }: { clock: Clock }) => (
  <>
    <Layer x={-115} y={-172} width={230} height={190}>
      <Circle cx={115} cy={97} r={93} fill={sky} />
      <Path d="M6 190 66 98Q74 87 82 98L142 190Z" fill={farRock} />
      <Path d="M40 190 106 66Q115 52 124 66L206 190Z" fill={rock} />
      <Path d="M122 70L206 190H138C146 140 136 104 122 70Z" fill={rockShade} />
      <Path d="M106 66Q115 52 124 66L139 89 128 84 117 96 106 85 93 91Z" fill={paper} />
      <Path
        d="M50 172C92 164 166 172 164 146 162 126 100 138 104 116 107 102 128 106 122 92"
        fill="none"
        stroke={paper}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeDasharray="0.1 8"
      />
    </Layer>
    <Layer x={-2} y={-160} width={6} height={46}>
      <Path d="M2 2V46" stroke={ink} strokeWidth={3} strokeLinecap="round" />
    </Layer>
    <Layer
      x={1}
      y={-159}
      width={40}
      height={28}
      style={{
        transformOrigin: 'left',
        transform: [{ rotate: swing(clock, 4, 4) }, { scaleX: pulse(clock, 0.06, 4, 0.25) }],
      }}
    >
      <Path d="M0 3C12-2 22 9 38 3L32 13 38 24C22 29 12 18 0 23Z" fill={coral} />
    </Layer>
    {CLIMBERS.map(({ x, y, color, ...look }, index) => (
      <Layer
        key={color}
        x={x - 17}
        y={y - 17}
        width={100}
        height={100}
        style={{ transform: [{ translateY: float(clock, 4, 4, index / 3) }] }}
      >
        <Circle cx={17} cy={17} r={17} fill={color} />
        <Circle cx={17} cy={17} r={14} fill={paper} />
        <G transform="translate(-1 -1) scale(0.36)">
          <Face {...look} />
        </G>
      </Layer>
    ))}
    {[
      [-40, -150, 0],
      [54, -136, 0.5],
      [-74, -112, 0.25],
    ].map(([x, y, phase]) => (
      <Layer
        key={x}
        x={x!}
        y={y!}
        width={16}
        height={16}
        style={{ transform: [{ scale: pulse(clock, 0.35, 3, phase) }] }}
      >
        <Path d={STAR} fill={gold} />
      </Layer>
    ))}
  </>
);
