import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

export interface ExploreItemMetaProps {
  iconName?: string;
  iconStyle?: string;
  text?: string;
  /** Several texts with dots between them, in place of `text`. */
  textArray?: string[];
  color?: string;
  isCarouselItem?: boolean;
}

/** The line of an explore card that tells its date or its tags. */
export function ExploreItemMeta(props: ExploreItemMetaProps) {
  const { iconName = '', iconStyle = 'regular', text = '', textArray = [] } = props;
  const { color = baseColors.grey40, isCarouselItem = false } = props;
  const texts = textArray.length ? textArray : text ? [text] : [];
  return (
    <View style={[styles.line, isCarouselItem && styles.inCarousel]}>
      {iconName ? (
        <Icon
          name={iconName}
          type={iconStyle}
          size={spacing.s2}
          color={color}
          style={styles.icon}
        />
      ) : null}
      <View style={styles.texts}>
        {texts.map((one, index) => (
          <Fragment key={index}>
            {index > 0 && (
              <Icon name="circle" type="solid" size={spacing.s0} color={color} style={styles.dot} />
            )}
            <Text size="smRegular" color={color}>
              {one}
            </Text>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  inCarousel: { marginLeft: spacing.s0 },
  // In the middle of the first line, however many follow.
  icon: { marginTop: spacing.s0, marginRight: spacing.s0 + 2 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dot: { marginHorizontal: spacing.s0 + 2 },
});
