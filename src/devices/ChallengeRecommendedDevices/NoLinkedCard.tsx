/*
 * Draws one pressable card with two fixed icons, a title, a text and a row of device pictures. The
 * whole card reacts to a press, and the arrow beside the title has no handler of its own. It keeps
 * no state and takes its texts already translated.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Card, Icon, Image, Text } from '@/ui';

import type { AppsDevice } from '../types';

/**
 * The devices may outnumber the places in the row, and some may have no picture; both cases are
 * settled while drawing.
 */
interface Props {
  title: string;
  text: string;
  devices: AppsDevice[];
  onPress: () => void;
}

/** As many as stand in one row. */
const MOST = 6;

/** Invites the member to link an app or a device. */
export function NoLinkedCard({ title, text, devices, onPress }: Props) {
  const { grey40, secondary } = baseColors;
  // The cut to MOST comes before the check for a picture, so a device without an iconUrl uses up a
  // place: of 8 devices with the second lacking one, 6 are taken and 5 pictures drawn.
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.icons}>
        <Icon name="watch-fitness" type="light" size={spacing.s7} color={secondary} />
        <Icon name="mobile" type="light" size={spacing.s7} color={secondary} />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text size="smBold" style={styles.growing}>
            {title}
          </Text>
          <Icon name="angle-right" type="regular" size={spacing.s4} color={secondary} />
        </View>
        <Text size="smRegular" color={grey40}>
          {text}
        </Text>
        <View style={styles.pictures}>
          {devices
            .slice(0, MOST)
            .map(({ vendorId, iconUrl }) =>
              iconUrl ? (
                <Image key={vendorId} source={{ uri: iconUrl }} style={styles.picture} />
              ) : null,
            )}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s3,
  },
  icons: { alignItems: 'center', gap: spacing.s1 },
  texts: { flex: 1, gap: spacing.s1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  growing: { flex: 1 },
  pictures: { flexDirection: 'row', gap: spacing.s1 },
  picture: { width: spacing.s6, height: spacing.s6 },
});
