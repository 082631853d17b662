import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { appFonts, baseColors, feedContentImageWidth, overlays, spacing } from '@/theme';
import { ExploreItemTitle, Icon, Text, TouchableItem } from '@/ui';

import { BonusMark, VideoBadge } from '../marks';
import { isFeatured } from '../services';
import { useItemRow, type ItemRowProps } from '../useItemRow';

const WithContentOnFeedRecommendedItemBase = withLogic(function useRecommendedItem(
  props: ItemRowProps,
) {
  const i18n = useTranslator();
  return {
    ...useItemRow(props),
    itemIsFeatured: isFeatured(props.item),
    featuredLabel: i18n.t('promotedForMe'),
  };
});

/** A library item as a compact row of the home tab. */
export const ContentOnFeedRecommendedItem = memo(
  WithContentOnFeedRecommendedItemBase(function ContentOnFeedRecommendedItem(props) {
    const { image, isVideo, videoDuration } = props;
    return (
      <View style={styles.card}>
        <TouchableItem
          navigation={props.navigation}
          image={image ? { uri: image } : undefined}
          imageWidth={feedContentImageWidth}
          hasShadow={false}
          imageStyle={styles.picture}
          imageContainerStyle={[styles.picture, styles.empty]}
          innerContainerStyle={styles.row}
          onImageContent={isVideo && <VideoBadge hasIcon duration={videoDuration} />}
          accessibilityTag={`content/${props.item.id}`}
          onPressSingle={props.openItemDetails}
        >
          <View style={styles.texts}>
            {props.itemIsFeatured && (
              <View style={styles.featured}>
                <Icon name="sparkles" type="solid" size={spacing.s2} color={baseColors.primary} />
                <Text size="xsMedium" color={baseColors.primary}>
                  {props.featuredLabel}
                </Text>
              </View>
            )}
            <ExploreItemTitle
              text={props.title}
              numberOfLines={2}
              style={styles.title}
              tagsStyle={{ em: { backgroundColor: baseColors.grey80 } }}
            />
            <BonusMark item={props.item} />
          </View>
        </TouchableItem>
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    marginHorizontal: spacing.s3,
    marginVertical: spacing.s0,
    borderRadius: spacing.s1,
    backgroundColor: baseColors.white,
    shadowColor: overlays.black,
    shadowOpacity: 0.12,
    shadowRadius: spacing.s0,
    shadowOffset: { width: 0, height: 1 },
    elevation: 2,
  },
  row: { flex: 1, flexDirection: 'row', minHeight: 98 },
  picture: { borderRadius: 0, borderTopLeftRadius: spacing.s1, borderBottomLeftRadius: spacing.s1 },
  empty: { backgroundColor: baseColors.grey80 },
  texts: {
    flex: 1,
    justifyContent: 'center',
    gap: spacing.s0,
    paddingVertical: spacing.s1,
    paddingRight: spacing.s2,
  },
  featured: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  title: appFonts.mdMedium,
});
