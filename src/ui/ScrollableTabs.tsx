import { memo, useEffect, useRef, type ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';

import { dimmed } from './press';
import { Text } from './Text';

export interface Tab {
  id: string | number;
  label?: string;
  icon?: ReactNode;
}

export interface ScrollableTabsProps<T extends Tab> {
  tabs: readonly T[];
  /** The active tab, or its id. */
  activeTab?: Tab | string | number | null;
  onPress?: (tab: T) => void;
  style?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabTextStyle?: StyleProp<TextStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
  /** Round chips, each an emoji with its count. */
  isFilterEmojiModal?: boolean;
}

/** A strip of tabs that can be wider than the screen. */
function Tabs<T extends Tab>(props: ScrollableTabsProps<T>) {
  const { tabs, activeTab, onPress, isFilterEmojiModal: isChips } = props;
  const activeId = typeof activeTab === 'object' ? activeTab?.id : activeTab;
  const strip = useRef<ScrollView>(null);
  const places = useRef(new Map<T['id'], number>());
  const isMoved = useRef(false);

  // Keeps the active tab in view, with the end of the one before it.
  const reveal = (id: T['id'] | undefined) => {
    const x = id === undefined ? undefined : places.current.get(id);
    if (x === undefined) return;
    strip.current?.scrollTo({ x: Math.max(0, x - spacing.s11), animated: isMoved.current });
    isMoved.current = true;
  };
  const follow = useEffectEvent(reveal);
  useEffect(() => void follow(activeId), [activeId]);
  // Tabs that come back stand at the strip's beginning.
  const isEmpty = !tabs.length;
  useEffect(() => {
    if (isEmpty) isMoved.current = false;
  }, [isEmpty]);

  return (
    <View style={props.style}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        accessibilityRole="tablist"
        contentContainerStyle={[
          styles.strip,
          isChips && styles.chipStrip,
          props.innerContainerStyle,
        ]}
      >
        {tabs.map((tab) => {
          const isActive = tab.id === activeId;
          const chipColors = {
            backgroundColor: isActive ? baseColors.contextLightest : baseColors.grey85,
            borderColor: isActive ? baseColors.secondary : baseColors.grey85,
          };
          return (
            <Pressable
              key={tab.id}
              accessibilityRole="tab"
              accessibilityState={{ selected: isActive }}
              aria-selected={isActive}
              onLayout={({ nativeEvent }) => {
                const { x, width } = nativeEvent.layout;
                places.current.set(tab.id, x);
                // A strip may open on a tab beyond its end.
                if (isActive && !isMoved.current && x + width > windowSize.width) reveal(tab.id);
              }}
              onPress={() => onPress?.(tab)}
              style={({ pressed }) => [
                isChips
                  ? [styles.chip, chipColors]
                  : [styles.tab, isActive && { borderBottomColor: baseColors.secondary }],
                props.tabStyle,
                isActive && props.activeTabStyle,
                pressed && dimmed,
              ]}
            >
              {tab.icon}
              <Text
                size={isChips ? 'smMedium' : 'mdMedium'}
                color={isActive ? baseColors.secondary : baseColors.grey40}
                style={[props.tabTextStyle, isActive && props.activeTabTextStyle]}
              >
                {tab.label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

export const ScrollableTabs = memo(Tabs) as typeof Tabs;

const styles = StyleSheet.create({
  strip: { flexGrow: 1, paddingHorizontal: commonPadding, gap: spacing.s5 },
  chipStrip: { gap: spacing.s1, alignItems: 'center' },
  tab: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s0,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  chip: {
    minHeight: spacing.s7,
    marginVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    paddingHorizontal: spacing.s2,
    borderRadius: spacing.s7,
    borderWidth: 1,
  },
});
