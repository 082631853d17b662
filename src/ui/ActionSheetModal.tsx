import { Fragment, useContext, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  useWindowDimensions,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useNativeDriver } from '@/platform/animation';
import { holdFocus } from '@/platform/dialogFocus';
import { baseColors, spacing } from '@/theme';

import type { ActionSheetOption } from './ActionSheet';
import { isFunctionOrNone, routeScreen, type RouteScreenProps } from './routeScreen';
import { Text } from './Text';
import { useCloseOnce } from './useCloseOnce';

export interface ActionSheetParams {
  options?: ActionSheetOption[];
  title?: string;
  /** Callers name the entry that deletes; every entry looks alike. */
  destructiveButtonIndex?: number;
  /** A hairline follows the entry at this place, counted from 1. */
  itemDivider?: number;
}

const ROW_HEIGHT = 52;
const SLIDE = 250;

function ActionSheetView({
  options = [],
  title,
  itemDivider,
  navigation,
}: ActionSheetParams & RouteScreenProps) {
  const i18n = useTranslator();
  const insets = useContext(SafeAreaInsetsContext);
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const sheet = useRef<View>(null);
  const close = useCloseOnce(navigation);

  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: SLIDE, useNativeDriver }).start();
    return holdFocus(sheet.current);
  }, [offset]);

  const choose = ({ onPress }: ActionSheetOption) => {
    if (close()) onPress?.();
  };

  return (
    <View style={styles.screen} accessibilityViewIsModal onAccessibilityEscape={close}>
      <Pressable
        testID="actionSheet:id/outside"
        accessibilityRole="button"
        accessibilityLabel={i18n.t('close')}
        onPress={close}
        style={styles.outside}
      />
      <Animated.View
        ref={sheet}
        role="menu"
        tabIndex={-1}
        style={[
          styles.sheet,
          {
            paddingBottom: Math.max(insets?.bottom ?? 0, spacing.s1),
            transform: [{ translateY: offset }],
          },
        ]}
      >
        {title ? (
          <View style={[styles.row, styles.heading]}>
            <Text role="heading" size="smMedium" color={baseColors.grey40}>
              {title}
            </Text>
          </View>
        ) : null}
        <ScrollView alwaysBounceVertical={false}>
          {options.map((option, index) => (
            <Fragment key={option.title}>
              <Pressable
                role="menuitem"
                android_ripple={{ color: baseColors.grey70 }}
                onPress={() => choose(option)}
                style={({ pressed }) => [
                  styles.row,
                  pressed && { backgroundColor: baseColors.grey85 },
                ]}
              >
                {option.icon}
                <Text style={styles.label}>{option.title}</Text>
              </Pressable>
              {itemDivider === index + 1 && (
                <View style={[styles.divider, { backgroundColor: baseColors.grey70 }]} />
              )}
            </Fragment>
          ))}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

/** A sheet of choices that slides up from the bottom. */
export const ActionSheetModal = routeScreen(
  ActionSheetView,
  ({ options }: ActionSheetParams) =>
    options == null ||
    (Array.isArray(options) && options.every((option) => isFunctionOrNone(option.onPress))),
);

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, justifyContent: 'flex-end' },
  outside: { position: 'absolute', inset: 0 },
  sheet: {
    maxHeight: '85%',
    paddingTop: spacing.s1,
    borderTopLeftRadius: spacing.s3,
    borderTopRightRadius: spacing.s3,
    backgroundColor: baseColors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s5,
    paddingVertical: spacing.s1,
  },
  heading: { minHeight: 1.2 * ROW_HEIGHT },
  label: { flexShrink: 1 },
  divider: { height: StyleSheet.hairlineWidth },
});
