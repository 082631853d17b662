import { StyleSheet, View } from 'react-native';

import { baseColors, spacing, windowSize } from '@/theme';
import { Icon, Image, Text } from '@/ui';

interface Props {
  name?: string;
  image?: string;
  points?: number | null;
}

const NARROW = 320;
const IMAGE_SIZE = 65;

/** What earns something, and how much; a level for the honour alone has no amount. */
export const RewardLine = ({ name, image, points }: Props) => (
  <View style={styles.box}>
    <Image source={image ? { uri: image } : null} contentFit="contain" style={styles.image} />
    <Text size={windowSize.width <= NARROW ? 'smBold' : 'mdBold'} style={styles.name}>
      {name}
    </Text>
    {Number(points) > 0 && (
      <View style={styles.points}>
        <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
        <Text size="mdMedium">{` + ${points}`}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { width: 110, alignItems: 'center', gap: spacing.s0 },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  name: { textAlign: 'center' },
  points: { flexDirection: 'row', alignItems: 'center' },
});
