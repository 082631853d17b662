import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { Text, type TextProps } from '@/ui/Text';

const PULSE = 1500;
const OPACITY = { inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [1, 0.6, 0.2, 0.6, 1] };

/** Stands in for numbers that the platform is still working out. */
export function UpdatingText(props: Omit<TextProps, 'children'>) {
  const i18n = useTranslator();
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(pulse, {
        toValue: 1,
        duration: PULSE,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [pulse]);
  return (
    <Animated.View style={{ opacity: pulse.interpolate(OPACITY) }}>
      <Text {...props}>{i18n.t('updating')}</Text>
    </Animated.View>
  );
}
