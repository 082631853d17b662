import { useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useLatest } from '@/core/hooks/useLatest';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Image } from '@/ui';

import { useSlide } from '../useSlide';

import { WithReactionsModal } from './useReactionsModal';

const DISTANCE = 300;
const DURATION = 175;
/** A finger that has gone down this far means to close the sheet. */
const SWIPE = 20;

/** Offers the kinds of reactions to a post. */
export const ReactionsModal = WithReactionsModal(function ReactionsModal(props) {
  const { navigation, availableReactions, selectReaction } = props;
  const i18n = useTranslator();
  const { bottom } = useSafeAreaInsets();
  const { style, close } = useSlide(navigation, DISTANCE, DURATION);
  const latestClose = useLatest(close);
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dy, dx }) => dy > SWIPE && dy > Math.abs(dx),
      onPanResponderGrant: () => void latestClose.current(),
    }),
  );
  return (
    <View style={styles.screen}>
      <Pressable
        testID="reactions:id/outside"
        accessibilityRole="button"
        accessibilityLabel={i18n.t('close')}
        onPress={close}
        style={styles.outside}
      />
      <Animated.View
        {...swipe.panHandlers}
        style={[
          styles.sheet,
          { backgroundColor: baseColors.white, paddingBottom: bottom + spacing.s3 },
          style,
        ]}
      >
        <View style={[styles.handle, { backgroundColor: baseColors.grey70 }]} />
        <View style={styles.row}>
          {availableReactions.map((kind) => (
            <Pressable
              key={kind.id}
              testID={`reactions:id/${kind.slug}`}
              accessibilityRole="button"
              accessibilityLabel={kind.slug}
              // The first press alone counts, while the sheet slides away too.
              onPress={() => close() && selectReaction(kind)}
              style={({ pressed }) => [styles.kind, pressed && styles.pressed]}
            >
              <Image source={{ uri: kind.emoji }} contentFit="cover" style={styles.emoji} />
            </Pressable>
          ))}
        </View>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  outside: { flex: 1 },
  sheet: {
    paddingTop: spacing.s1,
    paddingHorizontal: commonPadding,
    borderTopLeftRadius: spacing.s4,
    borderTopRightRadius: spacing.s4,
  },
  handle: { alignSelf: 'center', width: spacing.s9, height: spacing.s0, borderRadius: 2 },
  row: { flexDirection: 'row', paddingVertical: spacing.s4 },
  kind: { flex: 1, alignItems: 'center' },
  // Many kinds share the row.
  emoji: { width: '100%', maxWidth: spacing.s11, aspectRatio: 1 },
  pressed: { opacity: 0.4 },
});
