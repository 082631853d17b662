import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClipPath, Defs, G, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

import { Platform } from '@/platform/os';
import { baseColors, spacing } from '@/theme';

import {
  END,
  getAngleByScore,
  getArc,
  getPlace,
  HEIGHT,
  RADIUS,
  START,
  THICKNESS,
  WIDTH,
} from './arcs';
import { useFilling } from './useFilling';
import { WithWellbeingProgressIndicatorBase } from './useWellbeingProgressIndicator';

const { gradientYellow: yellow, gradientRed: red, gradientGreen: green } = baseColors;
const SEGMENTS = [
  { id: 'linearGradient1', arc: getArc(START, -55, false), from: yellow, to: red },
  { id: 'linearGradient2', arc: getArc(-55, 55, false), from: yellow, to: green },
  { id: 'linearGradient3', arc: getArc(55, END, false), from: green, to: green },
];
/** How far each gradient keeps its first colour, and from where on it has its last one. */
const OFFSETS = Platform.OS === 'android' ? ['0.25', '0.75'] : ['0.15', '0.85'];
/** Where the bands of the score begin. */
const SEPARATORS = [50, 62, 74, 86].map(getPlace);
const RING = getArc(START, END);

/** The wellbeing score on an open ring, and how far people like the member come. */
export const WellbeingProgressIndicator = WithWellbeingProgressIndicatorBase(
  function WellbeingProgressIndicator({ score, genderAverage, children }) {
    // Below the score it would only shine through at the edges.
    const average = genderAverage > score ? genderAverage : 0;
    const { clip, averageArc, isAnimation } = useFilling(score, average);
    // Several rings can be on one page, where drawings find each other's definitions.
    const prefix = useId().replace(/\W/g, '');
    return (
      <View style={styles.gauge}>
        <Svg width={WIDTH} height={HEIGHT} aria-hidden>
          <Defs>
            {SEGMENTS.map(({ id, from, to }) => (
              <LinearGradient key={id} id={prefix + id} x1="0%" y1="0%" x2="100%" y2="100%">
                <Stop offset="0" stopColor={from} />
                <Stop offset={OFFSETS[0]} stopColor={from} />
                <Stop offset={OFFSETS[1]} stopColor={to} />
                <Stop offset="1" stopColor={to} />
              </LinearGradient>
            ))}
            <ClipPath id={`${prefix}clip`}>
              <Path ref={clip} d={isAnimation ? '' : getArc(START, getAngleByScore(score))} />
            </ClipPath>
          </Defs>
          <G x={RADIUS} y={RADIUS}>
            <Path d={RING} fill={baseColors.grey80} />
            <Path
              ref={averageArc}
              d={isAnimation ? '' : getArc(START, getAngleByScore(average))}
              fill={baseColors.context}
            />
            {SEGMENTS.map(({ id, arc }) => (
              <Path
                key={id}
                d={arc}
                fill={`url(#${prefix}${id})`}
                clipPath={`url(#${prefix}clip)`}
              />
            ))}
            {SEPARATORS.map(({ x, y }) => (
              <Line
                key={x}
                x1={0}
                y1={0}
                x2={x}
                y2={y}
                stroke={baseColors.white}
                strokeWidth={spacing.s0}
              />
            ))}
          </G>
        </Svg>
        {children ? <View style={styles.content}>{children}</View> : null}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  gauge: { alignItems: 'center', justifyContent: 'center' },
  content: {
    position: 'absolute',
    top: THICKNESS,
    width: WIDTH,
    height: HEIGHT - THICKNESS,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
