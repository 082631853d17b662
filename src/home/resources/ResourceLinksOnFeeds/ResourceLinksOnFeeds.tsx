import { StyleSheet, View } from 'react-native';

import { baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { ResourceLinkFeedItem } from './ResourceLinkFeedItem';
import { WithResourceLinksOnFeedsBase } from './useResourceLinksOnFeeds';

/** The programme's first links, on the home tab; nothing while they load. */
export const ResourceLinksOnFeeds = WithResourceLinksOnFeedsBase(
  function ResourceLinksOnFeeds(props) {
    const { items, isLoading, title, viewAllText, goToAll } = props;
    if (isLoading || !items.length) return null;
    return (
      <View style={styles.block}>
        <Text role="heading" size="xlBold">
          {title}
        </Text>
        <View style={[styles.card, { borderColor: baseColors.grey80 }]}>
          {items.map((item, index) => (
            <ResourceLinkFeedItem key={index} item={item} />
          ))}
          <View style={[styles.divider, { backgroundColor: baseColors.grey80 }]} />
          <Button
            type="text"
            size="medium"
            label={viewAllText}
            testID="resourceLinks:id/all"
            onPress={goToAll}
            textStyle={{ color: baseColors.secondary }}
          />
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: commonPadding, paddingTop: spacing.s5, gap: spacing.s3 },
  card: {
    borderWidth: 1,
    borderRadius: cardBorderRadius,
    paddingTop: spacing.s1,
    overflow: 'hidden',
  },
  divider: { height: 1, marginTop: spacing.s1 },
});
