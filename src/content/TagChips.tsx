import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { ScrollableTabs } from '@/ui';
import type { Tab } from '@/ui/ScrollableTabs';

interface Props<T extends Tab> {
  tags: readonly T[];
  activeId?: Tab['id'];
  onPress: (tag: T) => void;
  style?: StyleProp<ViewStyle>;
}

/** The library's topics in a strip. */
export const TagChips = <T extends Tab>({ tags, activeId, onPress, style }: Props<T>) => (
  <ScrollableTabs
    tabs={tags}
    activeTab={activeId}
    onPress={onPress}
    style={style}
    innerContainerStyle={styles.strip}
    tabStyle={[styles.chip, { backgroundColor: baseColors.grey80 }]}
    tabTextStyle={{ color: baseColors.grey20 }}
    activeTabStyle={{ backgroundColor: baseColors.grey20 }}
    activeTabTextStyle={{ color: baseColors.white }}
  />
);

const styles = StyleSheet.create({
  strip: { gap: spacing.s1 },
  chip: {
    minWidth: 80,
    minHeight: spacing.s8,
    paddingHorizontal: spacing.s3,
    borderRadius: spacing.s8,
    borderBottomWidth: 0,
  },
});
