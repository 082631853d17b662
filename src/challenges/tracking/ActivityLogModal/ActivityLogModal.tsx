import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigationRef';
import { accessibilityHelper } from '@/core/utils';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { EmptyListSimple, FixedHeader } from '@/ui';

import { ActivityLogList } from '../ActivityLogList';

const DURATION = 300;
const PANEL_WIDTH = windowSize.width * 0.85;
/** How far a finger goes to the right until it swipes, and until the panel closes. */
const SWIPE_START = 12;
const SWIPE_END = 40;

/** The place of the panel: 0 beside the screen, 1 in it. */
function usePanel(onClose: () => void) {
  const [place] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);
  const moveTo = (toValue: number) =>
    Animated.timing(place, {
      toValue,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver,
    });
  const moveIn = useRef(() => moveTo(1).start());
  useEffect(() => moveIn.current(), []);
  const moveOut = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    moveTo(0).start(onClose);
  };
  return { place, moveOut };
}

/** The activity log as a panel at the right of the screen, above the one that opened it. */
export function ActivityLogModal({ navigation }: ScreenProps) {
  const i18n = useTranslator();
  const { top, bottom } = useSafeAreaInsets();
  const { place, moveOut } = usePanel(() => navigation.goBack());
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [windowSize.width, 0] });
  return (
    <View style={styles.screen}>
      <Pressable
        {...accessibilityHelper.getAttributes(
          'activityModal/:back',
          'activityModal/:back',
          'button',
          true,
        )}
        onPress={moveOut}
        style={styles.rest}
      />
      <PanGestureHandler
        activeOffsetX={SWIPE_START}
        failOffsetX={-SWIPE_START}
        failOffsetY={[-SWIPE_START, SWIPE_START]}
        onHandlerStateChange={({ nativeEvent }) => {
          const isOver = nativeEvent.oldState === State.ACTIVE;
          if (isOver && nativeEvent.translationX > SWIPE_END) moveOut();
        }}
      >
        <Animated.View
          accessibilityViewIsModal
          onAccessibilityEscape={moveOut}
          style={[
            styles.panel,
            { backgroundColor: baseColors.white, paddingTop: top, paddingBottom: bottom },
            { transform: [{ translateX }] },
          ]}
        >
          <FixedHeader title={i18n.t('activityLog')} style={styles.header} />
          <ActivityLogList
            navigation={navigation}
            emptyModalComponent={<EmptyListSimple message={i18n.t('no_tracked_activities')} />}
            dismiss={moveOut}
          />
        </Animated.View>
      </PanGestureHandler>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row' },
  rest: { flex: 1 },
  panel: { width: PANEL_WIDTH, height: '100%' },
  header: { paddingHorizontal: commonPadding, paddingTop: spacing.s3 },
});
