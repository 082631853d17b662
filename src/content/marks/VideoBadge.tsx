import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, overlays, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

interface Props {
  duration?: string;
  hasIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The length of a video, in the corner of its picture. */
export const VideoBadge = ({ duration, hasIcon, style }: Props) =>
  hasIcon || duration ? (
    <View style={[styles.badge, style]}>
      {hasIcon && <Icon name="play" type="solid" size={spacing.s1} color={baseColors.white} />}
      {duration ? (
        <Text size="xsBold" numberOfLines={1} allowFontScaling={false} color={baseColors.white}>
          {duration}
        </Text>
      ) : null}
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: spacing.s0,
    bottom: spacing.s0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    minHeight: spacing.s4,
    paddingHorizontal: spacing.s0 + 2,
    borderRadius: spacing.s0,
    backgroundColor: overlays.dark,
  },
});
