import { Pressable, StyleSheet, View } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';

const FACES = [
  { rating: '1', name: 'Frowning Face', icon: 'smiley-sad' },
  { rating: '3', name: 'Neutral Face', icon: 'smiley-meh' },
  { rating: '5', name: 'Grinning Face', icon: 'smiley' },
];
const FACE_SIZE = spacing.s10;
const RING = spacing.s0 - 1;

interface Props {
  /** "1", "3" or "5"; empty before the choice. */
  rating: string;
  onChange: (rating: string) => void;
}

/** How something was liked, as one of three faces. */
export const RatingFaces = ({ rating: chosen, onChange }: Props) => (
  <View style={styles.faces}>
    {FACES.map(({ rating, name, icon }) => (
      <Pressable
        key={rating}
        {...getAttributes('', name, 'button', true)}
        accessibilityState={{ selected: rating === chosen }}
        onPress={() => onChange(rating)}
        style={[
          styles.face,
          { borderColor: rating === chosen ? baseColors.secondary : 'transparent' },
        ]}
      >
        <Icon name={icon} type="solid" size={FACE_SIZE - 2 * RING} color={baseColors.gold} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', gap: spacing.s1 },
  face: { borderWidth: RING, borderRadius: FACE_SIZE },
});
