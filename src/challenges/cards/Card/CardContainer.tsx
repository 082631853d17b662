import { createContext, useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLatest } from '@/core/hooks/useLatest';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { withLogic } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Card } from '@/ui';

export const BASE_CARD_HEIGHT = 380;

/** What a press on the card does, for the one element by which screen readers offer it. */
export const CardPress = createContext<(() => void) | undefined>(undefined);

export interface CardContainerProps {
  children: ReactNode;
  /** Makes the whole card one button. */
  onPress?: () => void;
  isDisabled?: boolean;
  /** Of the surface. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around it. */
  containerStyle?: StyleProp<ViewStyle>;
  shadowStyle?: StyleProp<ViewStyle>;
  /** Read by the web front end alone. */
  className?: string;
}

export const WithContainerBase = withLogic(function useContainer({
  onPress,
  isDisabled = false,
}: CardContainerProps) {
  const latest = useLatest(onPress);
  const isPressable = Boolean(onPress);
  const press = useMemo(
    () => (isPressable && !isDisabled ? () => latest.current?.() : undefined),
    [isDisabled, isPressable, latest],
  );
  return { onPress: press };
});

/** The surface of every challenge and goal card. */
export const CardContainer = WithContainerBase(function CardContainer(props) {
  const { onPress } = props;
  return (
    <View
      {...getAttributes('', 'card:id/containerWrapper')}
      style={[styles.wrapper, props.containerStyle]}
    >
      <Card
        hasControls
        onPress={onPress}
        style={[styles.surface, props.style]}
        shadowStyle={[styles.shadow, props.shadowStyle]}
      >
        <CardPress.Provider value={onPress}>{props.children}</CardPress.Provider>
      </Card>
    </View>
  );
});

const styles = StyleSheet.create({
  wrapper: {
    width: '100%',
    flexGrow: 1,
    padding: spacing.s0,
    marginBottom: spacing.s2,
    minHeight: BASE_CARD_HEIGHT,
  },
  surface: { width: '100%', flexDirection: 'column', borderRadius: spacing.s1, overflow: 'hidden' },
  shadow: {
    shadowColor: baseColors.black,
    shadowRadius: 8,
    shadowOpacity: 0.15,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
    borderRadius: spacing.s1,
  },
});
