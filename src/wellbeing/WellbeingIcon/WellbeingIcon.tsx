import { View, type StyleProp, type ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { constants } from '@/settings';
import { IcoMoon, spacing } from '@/theme';
import { Icon } from '@/ui';

interface Props {
  /** Of a category; any other has a leaf. */
  slug: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** How much of the circle the glyph takes. */
const GLYPH_PART = 0.6;

const WithWellbeingIconBase = withLogic(function useWellbeingIcon({
  slug,
  size = spacing.s11,
}: Props) {
  const { CATEGORIES, DEFAULT_ICON_CATEGORY } = constants;
  return {
    size,
    category: (CATEGORIES[slug] ?? DEFAULT_ICON_CATEGORY) as constants.CategoryColors,
  };
});

/** A category's icon in a circle of its colour. */
export const WellbeingIcon = WithWellbeingIconBase(function WellbeingIcon({
  category: { bgr, icon, iconName, isExtended },
  size,
  style,
}) {
  const Glyph = isExtended ? IcoMoon : Icon;
  return (
    <View
      style={[
        style,
        {
          width: size,
          height: size,
          borderRadius: 90,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: bgr,
        },
      ]}
    >
      <Glyph name={iconName} size={GLYPH_PART * size} color={icon} />
    </View>
  );
});
