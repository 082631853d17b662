import { StyleSheet, View } from 'react-native';

import { spacing, type IconColors } from '@/theme';
import { Icon, Image } from '@/ui';

/** A picture of the goal's own, or the sign of its kind. */
export type HeaderIcon = { iconUrl: string } | IconColors;

export function ChallengeCardHeaderIcon({ icon }: { icon: HeaderIcon }) {
  if ('iconUrl' in icon) {
    return (
      <View style={styles.holder}>
        <Image source={{ uri: icon.iconUrl }} style={styles.picture} />
      </View>
    );
  }
  return (
    <View style={[styles.holder, { backgroundColor: icon.bgr }]}>
      <Icon name={icon.iconName} type="light" size={spacing.s8} color={icon.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: spacing.s8, height: spacing.s8 },
});
