import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

interface ListLoadingProps {
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands for content that is on its way: at a list's end, or in a screen's place. */
export function ListLoading({ size = 'large', color, style }: ListLoadingProps) {
  return (
    <View accessibilityRole="progressbar" style={[styles.box, style]}>
      <ActivityIndicator size={size} color={color ?? baseColors.secondary} />
    </View>
  );
}

export const ListLoadingControlled = ({
  isLoading,
  ...rest
}: ListLoadingProps & { isLoading?: boolean }) => (isLoading ? <ListLoading {...rest} /> : null);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: spacing.s5 },
});
