import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, baseIconColors, commonPadding, spacing, windowSize } from '@/theme';
import { Icon, ScrollView, Text } from '@/ui';

import { WithSampleBreatheTaskBase } from './useSampleBreatheTask';

const CONTROL_SIZE = Math.round(windowSize.width * 0.095);
const ARROW_TIME = 1000;

/** Points at the control, and bobs. */
function Pointer() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: ARROW_TIME,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);
  const translateY = progress.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: [0, 2.5, 5, 2.5, 0],
  });
  return (
    <Animated.View aria-hidden style={{ transform: [{ translateY }] }}>
      <Icon name="long-arrow-up" type="regular" size={spacing.s5} color={baseColors.secondary} />
    </Animated.View>
  );
}

/** A first activity, to see how tracking works. */
export const SampleBreatheTask = WithSampleBreatheTaskBase(function SampleBreatheTask(props) {
  const i18n = useTranslator();
  const mindColor = baseIconColors.mind.bgr;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" size="xlBold" style={styles.centred}>
        {props.title}
      </Text>
      <Text style={styles.centred}>{props.subtitle}</Text>
      <View style={styles.goal}>
        <Icon name="bullseye-arrow" type="light" size={spacing.s12} color={mindColor} />
        <Text size="lgBold" color={mindColor} style={styles.centred}>
          {props.goalIconTitle}
        </Text>
        <Text size="mdMedium" style={styles.centred}>
          {props.goalTitle}
        </Text>
        <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
          {props.goalSubtitle}
        </Text>
      </View>
      {props.isTracked ? (
        <View
          testID="sampleTask:id/tracked"
          style={[styles.control, { backgroundColor: baseColors.success }]}
        >
          <Icon name="check" type="light" size={spacing.s5} color={baseColors.white} />
        </View>
      ) : (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={i18n.t('onboarding.track_a_sample_activity')}
            testID="sampleTask:id/track"
            hitSlop={spacing.s2}
            onPress={props.onTrackToday}
            style={({ pressed }) => [
              styles.control,
              { borderColor: baseColors.secondary },
              pressed && styles.pressed,
            ]}
          >
            <Icon name="plus" type="light" size={spacing.s4} color={baseColors.secondary} />
          </Pressable>
          <Pointer />
        </>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing.s2,
    padding: commonPadding,
    paddingTop: spacing.s5,
  },
  centred: { textAlign: 'center' },
  goal: { alignItems: 'center', gap: spacing.s0, marginVertical: spacing.s7 },
  control: {
    width: CONTROL_SIZE,
    height: CONTROL_SIZE,
    borderRadius: CONTROL_SIZE / 2,
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
