import { Pressable, StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { HtmlParser } from '@/ui';

import { openLink } from '../openLink';
import type { ResourceLink } from '../types';

const WithResourceLinkFeedItemBase = withLogic(({ item }: { item: ResourceLink }) => ({
  goToResourceLinkItem: () => openLink(item, 'feeds'),
}));

export const ResourceLinkFeedItem = WithResourceLinkFeedItemBase(function ResourceLinkFeedItem({
  item,
  goToResourceLinkItem,
}) {
  return (
    <Pressable
      accessibilityRole="link"
      testID={`resourceLink:id/${item.id}`}
      onPress={goToResourceLinkItem}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: baseColors.grey90 }]}
    >
      <HtmlParser html={item.title} style={[appFonts.mdMedium, { color: baseColors.secondary }]} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.s8,
    justifyContent: 'center',
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
  },
});
