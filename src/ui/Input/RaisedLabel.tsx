import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { localFont } from '@/core/localFont';
import { appFonts, baseColors, fontSize, spacing } from '@/theme';

import { getScaledHeightOfInputs, MOST_SCALED } from './scaling';

const DURATION = 200;
const HEIGHT = appFonts.xsRegular.lineHeight;

/** Answers values between those of a lowered label and those of a raised one. */
export type Follow = <T extends string | number>(
  lowered: T,
  raised: T,
) => Animated.AnimatedInterpolation<T>;

/** The way of a label that makes room for the text. */
export function useRaise(isRaised: boolean): Follow {
  const [raise] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    // Sizes and colours can't be left to the platform's animation thread.
    const toValue = isRaised ? 1 : 0;
    Animated.timing(raise, { toValue, duration: DURATION, useNativeDriver: false }).start();
  }, [isRaised, raise]);
  return (lowered, raised) =>
    raise.interpolate({
      inputRange: [0, 1],
      outputRange: [lowered, raised] as string[] | number[],
    });
}

interface Props {
  title: string;
  follow: Follow;
  isSmallActiveLabel?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A field's label. It is hidden from screen readers: the text field has the same name. */
export function RaisedLabel({ title, follow, isSmallActiveLabel, style }: Props) {
  const raisedSize = isSmallActiveLabel ? fontSize.small : fontSize.xSmall;
  return (
    <View aria-hidden style={styles.room}>
      <Animated.Text
        numberOfLines={1}
        maxFontSizeMultiplier={MOST_SCALED}
        style={[
          localFont(styles.label),
          {
            top: follow(spacing.s1, 0),
            fontSize: follow(fontSize.medium, raisedSize),
            lineHeight: follow(appFonts.mdRegular.lineHeight, HEIGHT),
          },
          localFont(style),
        ]}
      >
        {title}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The lowered label reaches over the text field, which is empty then.
  room: { height: getScaledHeightOfInputs(HEIGHT) },
  label: {
    flexShrink: 0,
    fontFamily: appFonts.mdRegular.fontFamily,
    color: baseColors.grey40,
  },
});
