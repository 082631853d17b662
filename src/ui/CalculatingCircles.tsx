/*
 * Runs an endless wave over three dots. Each dot has one animated value from 0 to 1, which drives
 * both its opacity and its scale. A cycle starts the dots one after the other, and its end starts
 * the next cycle until the component unmounts.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { editionPalette } from '@/theme';

const STEP = 400;
const DELAY = 170;
/**
 * The length of a whole cycle. The third dot ends after 2 * 170 + 400 = 740 ms, so the full row
 * rests for 290 ms before it starts over.
 */
const CYCLE = 1030;
/** How large a dot ends, of its natural size. */
const FULL = 1.2;
/**
 * Seen until the effect sets the values to 0. The length of this list also sets the number of
 * dots.
 */
const BEFORE_FIRST_CYCLE = [0.9, 0.3, 0.3];

interface Props {
  /** The diameter of a dot. */
  width?: number;
  color?: string;
}

function Circles({ width = 8, color = editionPalette.secondary }: Props) {
  const [dots] = useState(() => BEFORE_FIRST_CYCLE.map((value) => new Animated.Value(value)));
  useEffect(() => {
    // Reassigned in each cycle, so the cleanup stops the one that is running then.
    let cycle: Animated.CompositeAnimation;
    const run = () => {
      dots.forEach((dot) => dot.setValue(0));
      const steps = dots.map((dot, index) =>
        Animated.timing(dot, {
          toValue: 1,
          duration: STEP,
          delay: index * DELAY,
          useNativeDriver,
        }),
      );
      cycle = Animated.parallel([...steps, Animated.delay(CYCLE)]);
      // Stopping reports `finished` as false, which ends the chain; without the check, an
      // unmounted component would start another cycle.
      cycle.start(({ finished }) => finished && run());
    };
    run();
    return () => cycle.stop();
  }, [dots]);
  // The width is that of three dots with their gaps: the last one starts at 2 * 1.7 = 3.4
  // diameters and ends at 4.4. With the default of 8 that makes 35.2.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      style={{ width: 4.4 * width, height: width, alignSelf: 'center' }}
    >
      {dots.map((dot, index) => {
        // Opacity reaches 1 before the growth ends, at a value of about 0.83, while the scale goes
        // on to 1.2.
        const growth = Animated.multiply(dot, FULL);
        return (
          <Animated.View
            key={index}
            style={{
              position: 'absolute',
              top: 0,
              left: index * 1.7 * width,
              width,
              height: width,
              borderRadius: width / 2,
              backgroundColor: color,
              opacity: growth,
              transform: [{ scale: growth }],
            }}
          />
        );
      })}
    </View>
  );
}

/** Three dots that grow one after the other while something is worked out. */
export const CalculatingCircles = memo(Circles);
