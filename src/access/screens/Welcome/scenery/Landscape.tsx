import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { scenery, windowSize } from '@/theme';

import { pictureHeight } from '../size';

import { SLIDE } from './Layer';

/** Three slides wide, so that the hills go on from one to the next. */
const HILLS = {
  far: 'M0 268C60 232 130 226 195 246S330 290 400 258 520 200 600 214 730 280 800 264 930 222 1000 236 1120 270 1170 256V313H0Z',
  middle:
    'M0 276C90 262 150 292 240 288S400 250 500 262 660 300 760 286 910 262 1000 274 1120 296 1170 284V313H0Z',
  near: 'M0 300C80 280 150 284 230 292S420 312 520 300 700 282 800 290 980 310 1060 300 1140 290 1170 292V324C1100 336 1020 338 940 331S760 316 660 325 480 341 380 333 180 315 90 322 30 327 0 327Z',
};

const CLOUDS = [
  [52, 66, 1],
  [296, 42, 0.7],
  [470, 44, 0.8],
  [712, 76, 1],
  [836, 40, 0.8],
  [1092, 70, 0.9],
] as const;
const CLOUD = 'M-34 12a11 11 0 0 1 4-21 17 17 0 0 1 32-5 14 14 0 0 1 25 8 9.500 9.500 0 0 1 2 18Z';

const UNIT = windowSize.width / SLIDE;
const HEIGHT = pictureHeight / UNIT;
/** Of the whole drawing; a compact picture leaves the upper sky out. */
const FULL_HEIGHT = 343;

interface Props {
  index: number;
  /** Behind what stands on the ground, or before it. */
  isNear?: boolean;
}

/** A slide's share of the hills, with the sky over them. */
export const Landscape = ({ index, isNear }: Props) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="none">
    <Svg
      width="100%"
      height="100%"
      viewBox={`${index * SLIDE} ${FULL_HEIGHT - HEIGHT} ${SLIDE} ${HEIGHT}`}
    >
      {isNear ? (
        <Path d={HILLS.near} fill={scenery.meadow} />
      ) : (
        <>
          <Circle cx={324} cy={34} r={25} fill={scenery.sun} />
          {CLOUDS.map(([x, y, scale]) => (
            <Path
              key={x}
              d={CLOUD}
              fill={scenery.cloud}
              transform={`translate(${x} ${y}) scale(${scale})`}
            />
          ))}
          <Path d={HILLS.far} fill={scenery.farHill} />
          <Path d={HILLS.middle} fill={scenery.hill} />
        </>
      )}
    </Svg>
  </View>
);
