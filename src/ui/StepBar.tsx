import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { commonPadding, spacing } from '@/theme';

import { Button } from './Button';
import { CloseButton } from './CloseButton';
import { Text } from './Text';

interface Way {
  onPress: () => void;
  testID: string;
}

export interface StepBarProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** The arrow back, where a step has one. */
  back?: Way | false;
  /** The text button at the end. */
  button?: (Way & { label?: string }) | false;
}

const BAR_HEIGHT = 44;

/** The bar of a page that is one of many steps, in place of the navigation's own. */
export const StepBar = ({ title, titleStyle, numberOfLines = 1, back, button }: StepBarProps) => (
  <View style={styles.bar}>
    <View style={styles.side}>{back && <CloseButton isModal={false} {...back} />}</View>
    <Text role="heading" numberOfLines={numberOfLines} style={[styles.title, titleStyle]}>
      {title}
    </Text>
    <View style={[styles.side, styles.end]}>
      {button && <Button type="text" size="small" {...button} style={styles.button} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BAR_HEIGHT,
    paddingHorizontal: commonPadding,
    gap: spacing.s1,
  },
  // As wide as what they hold, at least: a long title gives way.
  side: { flexGrow: 1, flexShrink: 0, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  title: { textAlign: 'center', flexShrink: 1 },
  button: { paddingHorizontal: 0 },
});
